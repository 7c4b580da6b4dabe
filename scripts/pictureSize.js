const { dirname, resolve } = require('node:path')

const pictures = resolve(__dirname, '../src/res/images')

// Pictures have three pixels for each point. With this information, a view without a size shows them as they were
// designed.
module.exports = (asset) =>
  dirname(asset.files[0]) === pictures ? { ...asset, width: asset.width / 3, height: asset.height / 3 } : asset
