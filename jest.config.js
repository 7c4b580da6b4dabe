const { transformIgnorePatterns } = require('jest-expo/jest-preset')

// Packages that come as modern modules only, beside those that the preset knows.
const modernPackages = [
  '@noble',
  '@native-html',
  'character-entities',
  'es-toolkit',
  'react-redux',
  'stringify-entities',
  'yoga-layout',
]

const common = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  resolver: 'react-native-worklets/jest/resolver', // picks that package's version without a phone
  setupFilesAfterEnv: ['<rootDir>/jest.setup.js'],
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${modernPackages.join('|')}|`),
  ),
}

module.exports = {
  forceExit: true, // copies of replies are kept for minutes, and their timers would hold up the end for as long
  testTimeout: 30_000, // the first test of a file also loads the app's code, which takes a busy machine its time
  projects: [
    { ...common, preset: 'jest-expo', testMatch: ['<rootDir>/{src,server,scripts}/**/*.test.{ts,tsx}'] }, // as on iOS
    { ...common, preset: 'jest-expo/android', testMatch: ['<rootDir>/src/app/phones.test.tsx'] },
  ],
}
