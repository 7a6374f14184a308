/**
 * Builds a medal as SVG text: a polygon with sixteen corners, a disc on top and a sign in the
 * middle. The id chooses both metal and sign by remainder, so higher ids wrap round, and isLit
 * decides between that metal and plain lead.
 */
const metals = [
  ['#ffd88a', '#d18b2c'],
  ['#9fd0ff', '#3a6fd0'],
  ['#ffb3a0', '#cf4a4a'],
  ['#b6ecc4', '#2b9468'],
  ['#d9c2ff', '#7a52c9'],
] as const

const lead = ['#8b8e9e', '#5b5e6e'] as const

/** What a medal is for, on the 24-unit grid. */
const signs = [
  '<path d="M12 4.500l2.300 4.800 5.200.7-3.800 3.600.9 5.200-4.600-2.500-4.600 2.500.9-5.200L4.500 10l5.200-.7z"/>',
  '<path d="M13.500 3L6 13.500h5L10 21l8-11h-5.500z"/>',
  '<path d="M12 20S4.500 15 4.500 9.500A3.900 3.900 0 0 1 12 8a3.900 3.900 0 0 1 7.500 1.500C19.500 15 12 20 12 20z"/>',
  '<path d="M4 6.500h16v10h-8l-4 3.500v-3.500H4z"/>',
  '<path d="M5 19V9l4.500 4L12 5l2.500 8L19 9v10z"/>',
]

/** A medal of the sample world: grey until somebody has it. */
export function medal(id: number, isLit: boolean) {
  // NaN and the infinities leave no usable remainder, so they give undefined instead of a drawing.
  if (!Number.isFinite(id)) return undefined
  // A lit id of 7 leaves 7 % 5 = 2 and takes the third pair. Unlit, the left side is false and
  // lead steps in.
  const [light, dark] = (isLit && metals[id % metals.length]) || lead
  const corners = Array.from({ length: 16 }, (_, i) => {
    const angle = (i * Math.PI) / 8
    const reach = i % 2 ? 52 : 58
    // Sine for x and minus cosine for y start at the top and go clockwise: i = 4 gives 118.0,60.0.
    return `${(60 + reach * Math.sin(angle)).toFixed(1)},${(60 - reach * Math.cos(angle)).toFixed(1)}`
  })
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120" width="360" height="360"><defs><linearGradient id="m" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs><polygon points="${corners.join(' ')}" fill="url(#m)" stroke="${light}" stroke-width="3" stroke-linejoin="round"/><circle cx="60" cy="60" r="41" fill="${dark}"/><circle cx="60" cy="60" r="41" fill="none" stroke="${light}" stroke-width="2"/><g transform="translate(30 30) scale(2.500)" fill="${isLit ? '#fff' : '#a3a6b4'}">${signs[id % signs.length]}</g></svg>`
}
