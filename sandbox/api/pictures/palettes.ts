/** From the background to what stands in front, then two colours for what should catch the eye. */
export interface Palette {
  sky: string
  far: string
  mid: string
  near: string
  dark: string
  light: string
  accent: string
  pop: string
}

/**
 * The string must hold eight colours, one space apart, in the order of the interface. Position
 * alone gives a colour its role, and the cast keeps the compiler from noticing a missing one.
 */
const palette = (colours: string): Palette => {
  const [sky, far, mid, near, dark, light, accent, pop] = colours.split(' ')
  return { sky, far, mid, near, dark, light, accent, pop } as Palette
}

/**
 * A scene picks its palette by chance from this list, so a change in its length or order can
 * recolour existing pictures.
 */
export const palettes = [
  palette('#fbe9d7 #f3c9a5 #d98e73 #7d5a6b #3c3350 #fffaf3 #e8a13c #4f8a8b'),
  palette('#e3f1ec #b7d9cd #7fb5a6 #3f7d74 #1f3d40 #fbfffd #f2b872 #e4744f'),
  palette('#dcecf7 #aecde6 #6f9fc8 #3a6491 #1d3450 #ffffff #f6b042 #e26d5a'),
  palette('#f3efdc #d6d3a4 #a3a76b #66713f #333a24 #fffdf2 #d9773d #4d7ea8'),
  palette('#f9e4e6 #efbcc4 #d3808f #8e4a63 #42243a #fff8f7 #f0a35e #5a8f9c'),
  palette('#ece6f6 #c9bbe3 #9782c1 #5d4a8c #2c2350 #fdfbff #f5b05a #5fa8a0'),
  palette('#f7dcc0 #e9a98f #b86b74 #64415f #2b2142 #ffeedb #ffc45e #6fb1c7'),
]
