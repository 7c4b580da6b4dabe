const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
config.resolver.assetExts.push('wasm') // the browser's SQL engine
config.transformer.assetPlugins.push(require.resolve('./scripts/pictureSize.js'))

module.exports = config
