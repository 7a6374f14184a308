/** A price with so many decimals at least, and with all that it has: 19.99 is not 20.0. */
export function yuanText(price: number, decimals: number, sign = '￥') {
  const needed = [0, 1].find(count => Number(price.toFixed(count)) === price) ?? 2
  return `${sign}${price.toFixed(Math.max(decimals, needed))}`
}
