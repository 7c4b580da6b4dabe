const { dirname, resolve } = require('node:path')

const pictures = resolve(__dirname, '../src/res/images')

// Pictures are drawn with three pixels to a layout unit. Told so, an image view without a size shows them as designed.
module.exports = (asset) =>
  dirname(asset.files[0]) === pictures ? { ...asset, width: asset.width / 3, height: asset.height / 3 } : asset
