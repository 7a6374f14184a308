/*
 * Draws seven indoor scenes as SVG text on the 1200 square. Each one takes a palette and a chance
 * function, builds its parts with the shape helpers and joins them from the back to the front,
 * since later markup covers earlier. Variety comes from chance alone, so adding, dropping or
 * moving a call to it changes what the same seed draws. Plants share leaves and pot, which both
 * have their origin at the rim of the pot.
 */
import { pick } from '../../../world/seeded'
import type { Draw } from './Draw'
import { box, disc, faded, placed, shape, stroke, times, turned } from './shapes'

/**
 * A fan of leaves that grow up from 0,0, spread evenly from -62 to 62 degrees. Five leaves stand
 * 31 degrees apart: -62, -31, 0, 31, 62.
 */
const leaves = (count: number, length: number, fill: string) =>
  times(count, index => {
    // A single leaf stands upright; without this case the step would divide by zero.
    const angle = count === 1 ? 0 : -62 + (124 / (count - 1)) * index
    return turned(
      angle,
      0,
      0,
      shape(
        `M0 0c-${length / 4}-${length / 3}-${length / 5}-${length * 0.8} 0-${length} ${length / 5} ${length * 0.2} ${length / 4} ${length * 0.67} 0 ${length}z`,
        fill,
      ),
    )
  })

/**
 * The pot reaches 84 below its origin, so callers place it about 84 above the surface it stands
 * on: on the desk, 676 + 84 = 760.
 */
const pot = (fill: string) => shape('M-46 0h92l-12 84h-68z', fill) + box(-54, -10, 108, 22, fill, 6)

const desk: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  // Flips the whole scene half of the time: scaling by -1 sends x to -x, and the shift brings it
  // back as 1200 - x.
  const mirrored = chance() < 0.5 ? 'translate(1200 0) scale(-1 1)' : ''
  // The lamp shade turns about 44,-240, the very point where the arm ends, so it stays on its
  // joint.
  return `<g transform="${mirrored}">${box(0, 0, 1200, 1200, sky)}
${box(250, 300, 130, 160, light, 6)}${shape('M262 448l36-70 28 40 18-24 24 54z', mid)}${box(800, 310, 170, 12, near)}${times(5, index => box(812 + index * 28, 250 - chance() * 30, 20, 90, pick(chance, [mid, accent, pop, near])))}
${box(400, 410, 400, 260, dark, 16)}${box(418, 428, 364, 224, light, 6)}${box(440, 450, 120, 180, far, 6)}${times(6, index => box(580, 456 + index * 29, 60 + chance() * 120, 12, index % 3 ? mid : accent, 6))}
${shape('M570 670h60l14 90h-88z', near)}${box(0, 760, 1200, 30, dark)}${box(0, 790, 1200, 410, near)}
${box(480, 736, 240, 24, mid, 8)}${placed(880, 676, pot(accent) + leaves(5, 150, near))}
${placed(290, 760, `${box(-50, -14, 100, 14, dark, 7)}${stroke('M0-10L-34-150 44-240', dark, 10)}${turned(35, 44, -240, shape('M-6-262h100l30 60H-36z', pop))}`)}
${box(742, 706, 46, 54, light, 8)}${stroke('M788 720q20 2 0 26', light, 8)}</g>`
}

const meeting: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  const chair = (x: number) =>
    `${box(x, 690, 104, 130, pick(chance, [near, pop]), 26)}${box(x + 44, 800, 16, 110, dark)}`
  // Bars grow up from the line at 560: with chance at 0.5, h is 105 and the top lies at 455.
  const bars = times(5, index => {
    const h = 50 + chance() * 110
    return box(470 + index * 56, 560 - h, 34, h, index === 3 ? accent : mid, 4)
  })

  // The chairs come before the table, so that its top and legs cover them.
  return `${box(0, 0, 1200, 1200, sky)}${box(0, 900, 1200, 300, far)}
${box(390, 330, 420, 270, dark, 14)}${box(406, 346, 388, 238, light, 4)}${bars}
${times(3, index => `${box(347 + index * 250, 0, 6, 270, dark)}${shape(`M${300 + index * 250} 312q50-90 100 0z`, accent)}`)}
${placed(1000, 790, pot(mid) + leaves(6, 190, near))}
${times(4, index => chair(246 + index * 200))}${box(190, 790, 820, 34, dark, 17)}${box(290, 824, 24, 150, dark)}${box(886, 824, 24, 150, dark)}
${box(330, 772, 110, 18, light, 4)}${box(560, 748, 30, 42, pop, 6)}${box(700, 772, 130, 18, mid, 4)}`
}

const notes: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  // Builds one note with its lines flat, then tilts it as a whole by up to 5 degrees either way
  // about its centre, 60 in from each side.
  const note = (x: number, y: number) => {
    const lines = times(3, line => box(x + 16, y + 28 + line * 24, 44 + chance() * 44, 8, dark, 4))
    return turned(
      chance() * 10 - 5,
      x + 60,
      y + 60,
      `${box(x + 4, y + 6, 120, 120, '#0002')}${box(x, y, 120, 120, pick(chance, [accent, pop, far, mid]))}${faded(0.45, lines)}`,
    )
  }

  // A grid of four rows and five columns in which about one place in five stays empty. The last
  // note starts at 860,746 and ends at 980,866, inside the light surface.
  const board = `${box(130, 240, 940, 700, near, 16)}${box(150, 260, 900, 660, light, 6)}
${times(4, row => times(5, column => (chance() < 0.78 ? note(200 + column * 165, 290 + row * 152) : '')))}
${stroke('M330 900q120-50 240 0m-26-22l26 22-34 10', near, 7)}${box(480, 940, 240, 18, sky, 6)}${box(520, 928, 60, 14, pop, 4)}${box(600, 928, 60, 14, dark, 4)}`
  // Scaling by 0.87 and moving by 78 keeps the centre in place, as 600 * 0.87 + 78 = 600, and
  // pulls the frame into the part that is shown.
  return box(0, 0, 1200, 1200, far) + placed(78, 78, board, 0.87)
}

const coffee: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  // The cup moves with x, its centre 100 to the left: between 380 and 620.
  const x = 480 + chance() * 240
  // The dark dots on the biscuit follow a spiral: each turns 2.4 radians further, and the square
  // root spreads them evenly. The seventh lies about 34 from the centre, well within the radius of
  // 70.
  return `${box(0, 0, 1200, 1200, far)}${times(7, index => box(0, index * 180, 1200, 4, mid))}
${turned(-14, 860, 520, `${box(800, 300, 330, 460, near, 14)}${box(820, 300, 330, 460, light, 10)}${times(9, line => box(850, 350 + line * 42, 130 + chance() * 120, 8, far, 4))}`)}
${turned(24, 860, 700, box(760, 700, 260, 18, accent, 9))}
${disc(x - 90, 626, 236, '#0001')}${disc(x - 100, 610, 230, sky)}${disc(x - 100, 610, 176, light)}${box(x + 50, 588, 84, 44, light, 22)}${disc(x - 100, 610, 150, '#8a5a3c')}
${placed(x - 100, 610, `${shape('M0 96C-70 40-96-10-60-46c26-24 52-6 60 20 8-26 34-44 60-20C96-10 70 40 0 96z', '#f3dcc0')}${shape('M0 56C-36 26-48 0-30-18c14-12 26-2 30 12 4-14 16-24 30-12C48 0 36 26 0 56z', '#8a5a3c')}`)}
${placed(300, 880, `${disc(0, 0, 70, '#d9a066')}${times(7, index => disc(Math.cos(index * 2.4) * 14 * Math.sqrt(index), Math.sin(index * 2.4) * 14 * Math.sqrt(index), 8, dark))}`)}
${box(170, 270, 150, 150, pop, 10)}${box(182, 282, 126, 126, near, 6)}`
}

const plants: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  const greens = ['#5f9466', '#3f7a5c', '#8bb06a', '#2f6150']
  // These are functions so that just the chosen plant is built and draws from chance.
  const kinds = [
    () => leaves(7, 120 + chance() * 30, pick(chance, greens)),
    () => leaves(3, 170, pick(chance, greens)),
    () => times(9, index => disc(Math.sin(index * 2) * 46, -30 - index * 13, 26, pick(chance, greens))),
    () =>
      `${shape('M-34 0v-120c0-46 68-46 68 0V0z', '#5f9466')}${times(4, row => stroke(`M-14 ${-24 - row * 30}l-8-8M14 ${-36 - row * 30}l8-8`, light, 4))}`,
  ]
  // Placed at y - 84, a pot ends exactly on the board. It is joined after its plant, so the rim
  // hides where the stems begin.
  const shelf = (y: number) =>
    `${times(4, index => placed(255 + index * 230, y - 84, pick(chance, kinds)() + pot(pick(chance, [accent, pop, light, near]))))}${box(150, y, 900, 22, dark, 4)}`

  return `${box(0, 0, 1200, 1200, sky)}${box(240, 0, 720, 1200, far)}${box(596, 0, 10, 1200, light)}${faded(0.6, shape('M300 0h180L200 1200H20z', light))}${box(0, 1000, 1200, 200, mid)}${shelf(590)}${shelf(900)}`
}

const books: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  // Here y is the shelf the book stands on, and the height of 150 to 212 goes up from it.
  const book = (x: number, y: number, w: number) => {
    const h = 150 + chance() * 62
    const bands = box(x + 6, y - h + 24, w - 12, 8, far) + box(x + 6, y - 36, w - 12, 8, far)
    return box(x, y - h, w, h, pick(chance, [near, mid, accent, pop, light, dark]), 3) + faded(0.5, bands)
  }
  const row = (y: number) => {
    // A whole number from 2 to 15, so books remain on both sides of the plant.
    const gap = Math.floor(2 + chance() * 14)
    // Three places around the gap stay empty: a gap of 5 skips 4, 5 and 6. Books are at most 50
    // wide on a step of 53, so they don't overlap.
    const filled = times(20, index => (Math.abs(index - gap) < 2 ? '' : book(70 + index * 53, y, 36 + chance() * 14)))
    return `${filled}${placed(96 + gap * 53, y - 76, pot(sky) + leaves(5, 96, near), 0.9)}${box(60, y, 1080, 22, dark)}`
  }
  // Shelves lie 250 apart, enough for the tallest book and the board. The last one is below the
  // drawing, so that its books fill the lower edge.
  return `${box(0, 0, 1200, 1200, sky)}${box(60, 0, 1080, 1200, far)}${[230, 480, 730, 980, 1230].map(row).join('')}`
}

const tea: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  // The glass is 220 deep and hangs from its rim at 560, which puts its foot on the counter at
  // 780. Nine dots lie on the bottom in rows of five and four.
  const glass = (x: number) => {
    const drink = pick(chance, ['#d08a4e', '#e7b96b', '#b7c98a', '#e39a8b', '#a8714f'])
    return placed(
      x,
      560,
      `${box(40, -70, 12, 150, pop, 6)}${shape('M-72 0H72L52 220H-52z', '#ffffffb0')}${shape('M-66 50H66L52 214H-52z', drink)}${shape('M-66 50H66l-4 44q-60 26-124 0z', light)}
${times(9, index => disc(-36 + (index % 5) * 18, 200 - Math.floor(index / 5) * 18, 9, dark))}${box(-80, -12, 160, 18, near, 9)}`,
    )
  }
  // The awning comes before the band above it, which hides the straight upper edge of the stripes.
  return `${box(0, 0, 1200, 1200, sky)}${times(10, index => shape(`M${index * 120} 200h120v130a60 60 0 0 1-120 0z`, index % 2 ? light : pop))}${box(0, 0, 1200, 210, near)}
${box(170, 450, 860, 14, near)}${times(6, index => box(220 + index * 130, 410, 50, 40, pick(chance, [mid, accent, far]), 8))}
${times(4, index => glass(315 + index * 190))}${box(0, 780, 1200, 36, dark)}${box(0, 816, 1200, 400, mid)}${times(8, index => box(70 + index * 150, 850, 110, 360, far, 6))}`
}

/**
 * The keys are the names by which a picture asks for its scene, so renaming a drawing here renames
 * the scene too.
 */
export const indoors = { desk, meeting, notes, coffee, plants, books, tea }
