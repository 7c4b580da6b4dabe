const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
config.resolver.assetExts.push('wasm') // the browser's SQL engine
config.transformer.assetPlugins.push(require.resolve('./scripts/pictureSize.js'))

// The bundler keeps what it has compiled, and would go on with the settings of an earlier build.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
if (settings.length > 0) config.cacheVersion = JSON.stringify(settings.sort())

// A name for each build, see src/platform/buildName.ts.
const { getRunModuleStatement } = config.serializer
const build = JSON.stringify(Date.now().toString(36))
config.serializer.getRunModuleStatement = (...args) => `globalThis.buildName=${build};${getRunModuleStatement(...args)}`

module.exports = config
