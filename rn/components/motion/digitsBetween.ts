/**
 * The digits that pass at each place of a counter, the highest place first: from 8 to 12 these are "" and "1", and "8",
 * "9", "0", "1", "2". No place turns around more than twice.
 */
export function digitsBetween(low: number, high: number, places = String(high).length) {
  return Array.from({ length: places }, (_, place) => {
    const unit = 10 ** (places - 1 - place)
    const [first, last] = [Math.floor(low / unit), Math.floor(high / unit)]
    const distance = last - first
    const turns = distance < 20 ? distance : 10 + (distance % 10)
    // No number begins with a nought.
    const begin = first === 0 && unit > 1 ? '' : String(first % 10)
    return [begin, ...Array.from({ length: turns }, (_, turn) => String((last - turns + 1 + turn) % 10))]
  })
}
