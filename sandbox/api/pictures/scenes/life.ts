/*
 * Draws five scenes of daily life as SVG text on the 1200 square. In each, small local functions
 * or ready-made strings hold the parts that repeat, and the returned template lays them over one
 * another from the wall to the foreground. Parts made before the return take their chances first,
 * so moving one into the template can change the picture of a seed.
 */
import { pick } from '../../../world/seeded'
import type { Draw } from './Draw'
import { box, disc, faded, placed, shape, stroke, times, turned } from './shapes'

const cat: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  // Coat and patch are picked as a pair, never apart, so the cat can't get the same palette entry
  // for both.
  const [coat, patch] = pick(chance, [
    [accent, light],
    [dark, light],
    [light, accent],
  ] as const)
  // The pupil is 22 high and starts 11 above the centre of the eye, which leaves it in the middle.
  const eye = (x: number) => disc(x, -262, 13, pop) + box(x - 3, -273, 6, 22, dark, 3)
  const whiskers = times(3, index => stroke(`M-46 ${-226 + index * 14}h-66M46 ${-226 + index * 14}h66`, mid, 3))
  // The origin is on the floor between the paws, so heights are negative. The tail comes first to
  // pass behind the body, and the head covers the lower ends of the ears.
  const sitting = `${stroke('M120-20q150-10 120-130-14-60-60-40', coat, 34)}${shape('M-130 0c-20-150 40-210 130-210S150-150 130 0z', coat)}
${shape('M-60 0c-10-100 20-140 60-140S70-100 60 0z', patch)}${shape('M-106-362l-4 112 82-74zM106-362l4 112-82-74z', coat)}${disc(0, -252, 112, coat)}
${eye(-44)}${eye(44)}${shape('M-12-226h24l-12 14z', pop)}${whiskers}${box(-96, -24, 80, 34, patch, 17)}${box(16, -24, 80, 34, patch, 17)}`

  // The window bar and the sill follow the sun and the hills, to stand in front of them. The cat
  // comes last, with its floor line at 880.
  return `${box(0, 0, 1200, 1200, far)}${box(250, 230, 700, 420, sky, 10)}${disc(330 + chance() * 500, 380, 54, light)}
${shape('M250 650v-80q170-90 330-20t370-30v130z', mid)}${box(592, 230, 16, 420, light)}${box(236, 640, 728, 34, light, 8)}
${box(0, 840, 1200, 360, near)}${faded(0.5, shape('M150 880h900l90 200H60z', light))}${placed(600, 880, sitting, 1.05)}`
}

const lunch: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  // A shadow moved by 8 and 14, then the bowl, then the filling, 18 smaller all round: a radius of
  // 210 leaves 192 for the food.
  const bowl = (x: number, y: number, r: number, filling: string) =>
    `${disc(x + 8, y + 14, r, '#0002')}${disc(x, y, r, light)}${disc(x, y, r - 18, filling)}`
  const noodles = times(7, index =>
    stroke(`M${-96 + index * 6} ${-60 + index * 20}q50-30 96 0t96 0`, index % 2 ? '#f6d98f' : '#efc66b', 9),
  )
  // Three rows of three leaves, each turned by any angle about its own corner, which keeps them
  // near their place in the grid. Index 5 is column 2, row 1 and starts at 10,0.
  const greens = times(9, index =>
    turned(
      chance() * 360,
      -110 + (index % 3) * 60,
      -50 + Math.floor(index / 3) * 50,
      box(-110 + (index % 3) * 60, -50 + Math.floor(index / 3) * 50, 50, 20, '#6fa65b', 10),
    ),
  )
  // Noodles and leaves are drawn round 0,0, so placed can set them on a bowl that lies elsewhere.
  return `${box(0, 0, 1200, 1200, pick(chance, [mid, near]))}${box(170, 280, 860, 640, far, 30)}${box(190, 300, 820, 600, sky, 22)}
${bowl(450, 560, 210, '#c9874b')}${placed(450, 560, noodles)}${disc(520, 500, 56, light)}${disc(524, 502, 28, '#f6a93b')}
${bowl(800, 470, 130, '#f3ead8')}${placed(850, 480, greens, 0.8)}${bowl(800, 760, 110, pop)}${times(6, index => disc(760 + (index % 3) * 40, 735 + Math.floor(index / 3) * 46, 17, accent))}
${turned(8, 300, 830, box(250, 812, 420, 12, dark, 6))}${turned(4, 300, 860, box(250, 846, 420, 12, dark, 6))}`
}

const clinic: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  // One path draws a rib to the left and its mirror image to the right. Five pairs, 32 apart, run
  // from -70 to 58 along a spine that goes from -110 to 100.
  const ribs = times(5, index =>
    stroke(`M-14 ${-70 + index * 32}q-80 4-84 40M14 ${-70 + index * 32}q80 4 84 40`, light, 8),
  )
  // The two bars of the cross share the centre 920,683, which is also the centre of the box under
  // them; move one and the others must follow.
  return `${box(0, 0, 1200, 1200, sky)}${box(0, 860, 1200, 340, far)}
${box(190, 300, 260, 300, light, 8)}${box(312, 300, 12, 300, mid)}${box(190, 440, 260, 12, mid)}${placed(390, 700, `${box(-40, -10, 80, 16, pop, 6)}${times(5, index => turned(-50 + index * 25, 0, 0, shape('M0 0c-26-40-20-90 0-120 20 30 26 80 0 120z', '#5f9466')))}`)}
${box(560, 290, 400, 340, dark, 18)}${box(580, 310, 360, 300, near, 8)}${placed(760, 470, `${box(-7, -110, 14, 210, light, 7)}${faded(0.85, ribs)}`)}
${disc(880, 350, 10, accent)}${box(740, 630, 40, 90, dark)}${box(200, 706, 800, 30, light, 8)}${box(250, 736, 24, 190, mid)}${box(926, 736, 24, 190, mid)}
${placed(560 - chance() * 60, 690, `${stroke('M-70-40q0 60 60 50t60-70', dark, 10)}${disc(50, -66, 18, accent)}`)}${box(880, 660, 80, 46, pop, 6)}${box(914, 668, 12, 30, light)}${box(905, 677, 30, 12, light)}`
}

const classroom: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  // The head is centred on the origin and the shoulders end at 130. Dark stands twice among the
  // hair colours, so two picks in three give it.
  const student = (x: number, y: number, size: number) =>
    placed(
      x,
      y,
      `${shape('M-74 130c0-90 148-90 148 0z', pick(chance, [accent, pop, mid, light]))}${disc(0, 0, 46, '#f2c9a5')}${shape('M-48 4c-6-70 102-70 96 0-20-26-76-26-96 0z', pick(chance, [dark, '#8b8b95', dark]))}`,
      size,
    )
  // The longest line ends at 330 + 380 = 710, just short of the curve that starts at 720.
  const words = times(4, line => box(330, 360 + line * 44, 120 + chance() * 260, 12, light, 6))
  // The back row is smaller and stands behind its table. The front row is moved by about half a
  // step, 390 against 280, so its heads fall between those behind.
  return `${box(0, 0, 1200, 1200, sky)}${box(250, 290, 700, 300, near, 12)}${box(266, 306, 668, 268, '#2f5d50', 6)}${faded(0.85, words)}${stroke('M720 520l50-90 46 50 70-110', accent, 10)}
${box(266, 574, 668, 14, far)}${times(4, index => student(280 + index * 214, 690, 0.9))}${box(170, 780, 860, 26, far, 8)}${times(3, index => student(390 + index * 214, 850, 1.05))}${box(120, 950, 960, 40, mid, 8)}`
}

const boxes: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  // Here y is the floor under the carton, and it grows up by h. That makes stacking simple: one at
  // 900 with a height of 190 carries the next at 710.
  const carton = (x: number, y: number, w: number, h: number) => {
    const tape = box(x + w / 2 - 12, y - h, 24, h, '#e8cfa6')
    // The label is decided before the colour is picked, and it sits 54 above the floor, so a
    // carton has to be higher than that.
    const label = chance() < 0.6 ? box(x + 18, y - 54, 60, 34, light, 4) + box(x + 26, y - 42, 40, 6, dark, 3) : ''
    return box(x, y - h, w, h, pick(chance, ['#c99a62', '#b98852', '#d6ab78']), 4) + tape + label
  }
  const plant = times(5, index =>
    turned(-56 + index * 28, 0, 0, shape('M0 0c-30-50-24-120 0-160 24 40 30 110 0 160z', '#5f9466')),
  )
  // The plant stands at 900 - 150 = 750 and the screen at 900 - 220 = 680, the tops of their
  // cartons. A new carton height needs a new place for what it carries.
  return `${box(0, 0, 1200, 1200, sky)}${box(230, 250, 740, 380, far, 6)}${times(2, index => box(250 + index * 360, 270, 340, 340, light, 4))}${shape('M250 610v-90l90-60 80 50 170-90v190zM610 610V470l120 50 110-80 110 70v100z', mid)}
${box(0, 880, 1200, 320, near)}${carton(230, 900, 230, 190)}${carton(260, 710, 170, 130)}${carton(480, 900, 200, 150)}${carton(740, 900, 240, 220)}
${placed(580, 750, plant + box(-44, -10, 88, 18, pop, 6))}${placed(860, 680, `${box(-90, -120, 180, 112, dark, 10)}${box(-78, -108, 156, 88, accent, 4)}`)}`
}

export const life = { cat, lunch, clinic, classroom, boxes }
