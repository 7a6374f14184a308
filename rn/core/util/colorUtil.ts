/**
 * Converts colours between hex text and channel numbers, and computes colours along a gradient. A
 * place is first assigned to two neighbouring colours, whose channels are then mixed and written
 * back as hex. The range function puts the given colours that lie before the place ahead of that
 * result.
 */
const hexToRgb = (hex: string) => {
  const digits = hex.replace(/^#?([\da-f])([\da-f])([\da-f])$/i, '#$1$1$2$2$3$3')
  return [1, 3, 5].map(start => Number.parseInt(digits.slice(start, start + 2), 16))
}

const rgbToHex = (channels: readonly number[]) =>
  `#${channels.map(channel => channel.toString(16).padStart(2, '0')).join('')}`

/** The colour at a place from 0 to 1 of a gradient whose colours stand at equal distances. */
function getColorByPercentage(colors: readonly string[], place: number) {
  const last = colors.length - 1
  // Finds the colour that ends the section around the place. At place 1 no comparison holds, so
  // the last index is taken.
  const upper = colors.findIndex((_, index) => index === last || (index > 0 && place < index / last))
  const [from = [], to = []] = colors.slice(upper - 1, upper + 1).map(hexToRgb)
  const [start, end] = [(upper - 1) / last, upper / last]
  // For black, red and yellow at 0.75, the section runs from 0.5 to 1 and the share is 0.5, which
  // gives #ff7f00.
  const share = (place - start) / (end - start)
  return rgbToHex(from.map((channel, index) => Math.trunc(channel + ((to[index] ?? 0) - channel) * share)))
}

/** The gradient's colours up to a place. */
function getColorRangeByPercentage(colors: readonly string[], place: number) {
  const below = colors.filter((_, index) => index / (colors.length - 1) < place).length
  // At place 0 no colour lies below, yet the first is kept. A colour exactly at the place is not
  // counted, so it appears once, as the computed one.
  return [...colors.slice(0, below || 1), getColorByPercentage(colors, place)]
}

export const colorUtil = { hexToRgb, rgbToHex, getColorByPercentage, getColorRangeByPercentage }
