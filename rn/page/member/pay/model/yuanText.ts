/** A price with so many decimals, or with all that it has: 19.99 is not 20.0. */
export function yuanText(price: number, decimals: number) {
  const isWhole = Number(price.toFixed(decimals)) === price
  return `￥${price.toFixed(isWhole ? decimals : 2)}`
}
