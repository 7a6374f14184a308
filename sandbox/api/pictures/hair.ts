/**
 * Holds hair styles as SVG paths, in a layer behind the face and one in front of it. The paths
 * name no fill, so they take the colour of the element around them. Most front pieces share one
 * outline over the head and differ in the line along the forehead, and the lists at the end
 * combine fronts with backs.
 */
interface Hair {
  /** What falls behind the face. */
  back?: string
  front: string
}

/**
 * An open line from (63, 100) over the head to (137, 100). The pieces that use it go on from that
 * end with relative steps, so moving it shifts their lower edges.
 */
const crown = 'M63 100C56 56 76 38 100 38s44 18 37 62'

const fringe = `<path d="${crown}c-2-10-3-16-5-22-20 4-44 4-64 0-2 6-3 12-5 22z"/>`
const middleParting = `<path d="${crown}c-2-14-16-24-37-38-21 14-35 24-37 38z"/>`
const sideParting = `<path d="${crown}c-3-14-9-22-21-32-12 12-32 16-46 16-3 5-5 10-7 16z"/>`
const short = `<path d="${crown}c-3-8-4-16-9-26-16-6-40-6-56 0-5 10-6 18-9 26z"/>`
const swept =
  '<path d="M63 98C54 60 66 40 88 36c20-8 52 0 50 30 1 12 1 22-1 32-3-10-5-18-10-26-20 2-38-2-48-8-8 8-13 20-16 34z"/>'
/**
 * Each triple is x, y and radius of a circle; together they make the bumpy edge above the shared
 * outline.
 */
const curls = `<path d="${crown}c-4-10-6-18-11-24-16 6-36 6-52 0-5 6-7 14-11 24z"/>${[
  [66, 70, 11],
  [74, 54, 13],
  [90, 44, 14],
  [108, 43, 14],
  [125, 53, 13],
  [134, 70, 11],
]
  .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`)
  .join('')}`

/**
 * Reaches down to y 170 and beyond, while the bob below stops at 138.
 */
const long = '<path d="M58 96C52 50 76 36 100 36s48 14 42 60c2 30 4 50 8 74-30 10-70 10-100 0 4-24 6-44 8-74z"/>'
const bob = '<path d="M58 92C54 50 76 36 100 36s46 14 42 56c3 20 3 34-4 46H62c-7-12-7-26-4-46z"/>'
const waves =
  '<path d="M58 92C52 50 76 36 100 36s48 14 42 56c10 12 2 22 8 34 6 14-4 30-18 34H68c-14-4-24-20-18-34 6-12-2-22 8-34z"/>'
const bun = '<circle cx="100" cy="32" r="17"/>'
const tail = '<path d="M118 50c40-4 46 34 38 62-3 14-2 24-10 36-12-12-6-44-22-62z"/>'

export const hairs: Record<'female' | 'male', Hair[]> = {
  female: [
    { back: long, front: fringe },
    { back: long, front: middleParting },
    { back: bob, front: fringe },
    { back: bob, front: sideParting },
    { back: waves, front: middleParting },
    { back: waves, front: sideParting },
    { back: bun, front: middleParting },
    { back: tail, front: sideParting },
  ],
  male: [{ front: short }, { front: sideParting }, { front: swept }, { front: curls }, { front: fringe }],
}
