/** Pictures are drawn with three pixels a unit; their names do not say so. */
module.exports = asset => ({ ...asset, scales: [3], width: asset.width / 3, height: asset.height / 3 })
