const { transformIgnorePatterns } = require('jest-expo/jest-preset')

// Packages that come as modern modules only, beside those that the preset knows.
const modernPackages = ['nitro-core', '@noble', '@native-html', 'es-toolkit', 'react-redux']

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,server,scripts}/**/*.test.{ts,tsx}'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  resolver: 'react-native-worklets/jest/resolver', // picks that package's version without a phone
  setupFilesAfterEnv: ['<rootDir>/jest.setup.js'],
  testTimeout: 30_000, // the first test of a file also loads the app's code, which takes a busy machine its time
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${modernPackages.join('|')}|`),
  ),
}
