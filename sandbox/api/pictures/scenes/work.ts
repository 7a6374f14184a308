/*
 * Draws six scenes of work as SVG text on the 1200 square. Most repeat one part along a row or a
 * grid, with chance deciding sizes, colours and gaps, and two shrink the finished group about the
 * centre to fit the part that is shown. Some parts keep a running value from one step to the next,
 * so they have to be built in order. As a seed replays the same chances, the order of the draws is
 * part of each picture.
 */
import { pick } from '../../../world/seeded'
import type { Draw } from './Draw'
import { box, disc, faded, placed, shape, stroke, times, turned } from './shapes'

const charts: Draw = ({ sky, far, mid, near, light, accent, pop }, chance) => {
  // A running height: each point starts from the one before it.
  let height = 60 + chance() * 40
  const points = Array.from({ length: 9 }, (_, index) => {
    // Each step lies between -16 and 36, so the line tends to rise, and it never falls below 20.
    // From 80, with chance at 0.5, it goes to 90 and y becomes 470.
    height = Math.max(20, height + chance() * 52 - 16)
    return [215 + index * 62, 560 - height] as const
  })
  // Joining with L turns the points into one line that starts at 215. The same text serves for the
  // stroke and, closed along 570, for the pale area under it.
  const path = `M${points.map(([x, y]) => `${x} ${Math.round(y)}`).join('L')}`
  const bars = times(8, index => {
    const h = 40 + chance() * 130
    return box(215 + index * 66, 880 - h, 40, h, index === 5 ? accent : mid, 5)
  })
  // The ring has a radius of 74 and so a length of about 465, which is also the gap of the dash. A
  // share of 230 would fill about half; the turn by -90 makes it start at the top.
  const share = Math.round(120 + chance() * 220)

  const panels = `${box(160, 280, 600, 310, light, 18)}${times(4, line => box(200, 340 + line * 60, 520, 3, far))}
${faded(0.18, shape(`${path}V570H215z`, pop))}${stroke(path, pop, 8)}${points.map(([x, y]) => disc(x, y, 9, light) + disc(x, y, 6, pop)).join('')}
${box(160, 620, 600, 300, light, 18)}${bars}${box(790, 280, 260, 310, light, 18)}
<circle cx="920" cy="410" r="74" fill="none" stroke="${far}" stroke-width="34"/><circle cx="920" cy="410" r="74" fill="none" stroke="${near}" stroke-width="34" stroke-dasharray="${share} 465" transform="rotate(-90 920 410)"/>
${box(830, 526, 120, 12, far, 6)}${box(830, 552, 80, 12, far, 6)}${box(790, 620, 260, 300, near, 18)}
${times(5, row => `${disc(832, 672 + row * 50, 12, pick(chance, [accent, pop, far]))}${box(860, 666 + row * 50, 70 + chance() * 80, 12, light, 6)}`)}`
  // For the height, 600 * 0.88 + 72 = 600 keeps the middle; the 68 for x centres panels that run
  // from 160 to 1050.
  return box(0, 0, 1200, 1200, sky) + placed(68, 72, panels, 0.88)
}

const code: Draw = ({ far, mid, near, dark, light, accent, pop }, chance) => {
  // Kept outside line, since each row indents from where the last one stood.
  let indent = 0
  const line = (row: number) => {
    // Zero stands twice, so half of the rows keep their indent. The limits hold it between 0 and
    // 4, that is 0 to 160 units.
    indent = Math.max(0, Math.min(4, indent + pick(chance, [-1, 0, 0, 1])))
    let x = 370 + indent * 40
    // Two to five words.
    const words = times(2 + Math.floor(chance() * 4), () => {
      const w = 30 + chance() * 100
      // x moves on first, and the box steps back by the same amount: from 370 with w = 50, x
      // becomes 434 and the word still starts at 370, with 14 free after it.
      x += w + 14
      return box(x - w - 14, 366 + row * 36, w, 14, pick(chance, [far, far, mid, accent, pop, light]), 7)
    })
    // About one row in ten stays blank. Its indent and words have been drawn by then, so the rows
    // below carry on as if it were there.
    return chance() < 0.1 ? '' : box(316, 366 + row * 36, 22, 14, near, 7) + words
  }

  // The fifteen rows end at 366 + 14 * 36 + 14 = 884, above the lower edge of the window at 936.
  const editor = `${box(130, 270, 940, 680, '#0002', 22)}${box(120, 256, 940, 680, dark, 22)}
${[pop, accent, far].map((colour, index) => disc(160 + index * 34, 296, 11, colour)).join('')}${box(120, 336, 170, 600, '#0003')}
${times(11, row => box(146 + (row % 3 ? 18 : 0), 366 + row * 36, 50 + chance() * 60, 12, near, 6))}${times(15, line)}`
  // The centre stays in place: 600 * 0.86 + 84 = 600.
  return box(0, 0, 1200, 1200, mid) + placed(84, 84, editor, 0.86)
}

const wireframe: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  // All four screens are built, though three are shown, so the chances used don't depend on the
  // choice. They are laid out for a phone 230 wide and 470 high.
  const screens = [
    `${box(20, 50, 190, 110, far, 10)}${times(4, row => box(20, 184 + row * 44, 90 + chance() * 100, 16, mid, 8))}${box(20, 380, 190, 44, accent, 22)}`,
    `${times(6, index => box(20 + (index % 2) * 100, 50 + Math.floor(index / 2) * 106, 90, 94, index === 2 ? pop : far, 10))}${box(20, 380, 190, 44, near, 10)}`,
    times(
      5,
      row =>
        `${disc(44, 80 + row * 74, 24, row === 1 ? accent : mid)}${box(82, 62 + row * 74, 120, 14, near, 7)}${box(82, 86 + row * 74, 60 + chance() * 60, 12, far, 6)}`,
    ),
    `${disc(115, 130, 60, far)}${disc(115, 112, 24, mid)}${shape('M72 160q43-50 86 0z', mid)}${times(3, row => box(20, 220 + row * 62, 190, 46, far, 10))}`,
  ]
  // A whole number from 0 to 3, the screen of the first phone.
  const first = Math.floor(chance() * 4)
  // The remainder wraps the choice: starting at 3, the phones show 3, 0 and 1, so no screen comes
  // twice. The middle phone hangs 44 lower.
  const phone = (index: number) =>
    placed(
      190 + index * 295,
      350 + (index % 2) * 44,
      `${box(8, 12, 230, 470, '#0001', 30)}${box(0, 0, 230, 470, dark, 30)}${box(8, 8, 214, 454, light, 24)}${screens[(first + index) % 4]}`,
    )

  return `${box(0, 0, 1200, 1200, sky)}${times(24, row => times(24, column => disc(25 + column * 50, 25 + row * 50, 2.5, far)))}
${times(3, phone)}${stroke('M428 560q30-40 50 20m-20-14l20 14 14-20', pop, 6)}${stroke('M722 600q30-40 50-10m-22-10l22 10 8-22', pop, 6)}`
}

const chip: Draw = ({ far, mid, near, dark, light, accent, pop }, chance) => {
  // Each trace is drawn for the upper side and turned about the centre to the other three. The
  // bend is shared by the four sides, while the end dot is thrown for each side anew.
  const traces = times(9, index => {
    const at = 440 + index * 40
    const bend = 60 + chance() * 160
    // Traces fan out from the middle one: index 4 goes straight up, and index 0 moves 136 to the
    // left, from 440 to 304.
    const turn = (index - 4) * 34
    return [0, 90, 180, 270]
      .map(angle =>
        turned(
          angle,
          600,
          600,
          `${stroke(`M${at} 400v-${Math.round(bend / 2)}l${turn}-${Math.abs(turn) + 20}V-20`, mid, 7)}${chance() < 0.4 ? disc(at + turn, 400 - bend / 2 - Math.abs(turn) - 60, 13, accent) : ''}`,
        ),
      )
      .join('')
  })
  // A pin starts at 431 and is 18 wide, so its middle is 440, where the first trace begins. Both
  // use a step of 40, and one can't change without the other.
  const pins = [0, 90, 180, 270]
    .map(angle =>
      turned(
        angle,
        600,
        600,
        times(9, index => box(431 + index * 40, 392, 18, 40, far, 3)),
      ),
    )
    .join('')

  // The body follows the pins and covers their inner 12 units, from 420 to 432, so they seem to
  // come out from under it.
  return `${box(0, 0, 1200, 1200, near)}${traces}${pins}${box(420, 420, 360, 360, dark, 16)}${box(480, 480, 240, 240, mid, 8)}
${faded(
  0.5,
  times(5, row =>
    times(5, column => box(496 + column * 43, 496 + row * 43, 34, 34, pick(chance, [far, accent, pop, light]), 4)),
  ),
)}${disc(452, 452, 9, light)}`
}

const warehouse: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  const cartons = ['#d9a873', '#c9935c', '#e4bd8e', '#b98350']
  // Here y is the top of the board, and the cartons grow up from it. They are at most 98 wide on a
  // step of 112.
  const row = (y: number) => {
    const boxes = times(9, index => {
      const w = 74 + chance() * 24
      const h = 60 + chance() * 70
      const x = 96 + index * 112
      // Width and height are drawn before this throw, so an empty place still uses them up.
      return chance() < 0.12
        ? ''
        : `${box(x, y - h, w, h, pick(chance, cartons), 3)}${box(x + w / 2 - 8, y - h, 16, h, '#fff5')}`
    })
    return `${boxes}${box(60, y, 1080, 18, accent)}`
  }

  // Boards are 165 apart, which leaves room for the highest carton, 130, and the board of 18. The
  // fifth post ends at 1140, level with the right edge of the rack.
  return `${box(0, 0, 1200, 1200, sky)}${times(4, index => `${box(130 + index * 270, 190, 150, 18, light, 9)}`)}${box(60, 260, 1080, 640, far)}
${[420, 585, 750].map(row).join('')}${times(5, index => box(60 + index * 266, 250, 16, 660, near))}${box(0, 900, 1200, 300, mid)}${box(0, 960, 1200, 12, accent)}
${placed(300 + chance() * 420, 720, `${box(0, 60, 170, 100, pop, 14)}${stroke('M30 60V-40H120L150 60', dark, 12)}${box(176, -60, 14, 226, dark)}${box(186, 150, 110, 10, dark)}${box(200, 60, 92, 88, cartons[0] ?? far, 3)}${disc(36, 168, 28, dark)}${disc(140, 168, 28, dark)}${disc(36, 168, 11, light)}${disc(140, 168, 11, light)}`)}`
}

const market: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  // Functions again, so a crate builds just the goods it picked. All of them are drawn across a
  // crate about 240 wide, and their lower parts go below 44.
  const goods = [
    () =>
      times(14, index =>
        disc(28 + (index % 7) * 30, 30 - Math.floor(index / 7) * 24, 21, index % 3 ? '#dc5a45' : '#e8745c'),
      ),
    () =>
      times(
        7,
        index =>
          `${shape(`M${18 + index * 30} 46l-12-70h24z`, '#ee9440')}${stroke(`M${18 + index * 30}-26l-8-22M${18 + index * 30}-26l8-22`, '#6b9a4b', 6)}`,
      ),
    () =>
      times(
        5,
        index =>
          `${disc(28 + index * 42, 10, 38, index % 2 ? '#86b05a' : '#9cc26c')}${stroke(`M${28 + index * 42} 40v-50m0 20l-14-14m14 0l14-14`, '#dcebc0', 5)}`,
      ),
    () =>
      times(
        6,
        index =>
          `<ellipse cx="${26 + index * 36}" cy="14" rx="19" ry="38" fill="${index % 2 ? '#7b5494' : '#8d66a6'}"/>${box(18 + index * 36, -32, 16, 14, '#6b9a4b', 5)}`,
      ),
    () =>
      times(12, index =>
        disc(24 + (index % 6) * 36, 30 - Math.floor(index / 6) * 26, 22, index % 2 ? '#f0c04e' : '#e5ad3a'),
      ),
  ]
  // The front of the crate begins at 44 and comes after the goods, hiding their lower parts so
  // that they seem to lie inside.
  const crate = (x: number, y: number) =>
    placed(
      x,
      y,
      `${pick(chance, goods)()}${box(-6, 44, 252, 96, '#b9854f', 4)}${box(-6, 70, 252, 8, '#8f6238')}${box(-6, 104, 252, 8, '#8f6238')}`,
    )

  // Crates are 252 wide on a step of 286, which leaves 34 between them. The lower ones end at 740
  // + 140 = 880, where the ground starts, and the upper row is moved by about half a step.
  return `${box(0, 0, 1200, 1200, sky)}${box(0, 330, 1200, 600, far)}${times(10, index => shape(`M${index * 120} 180h120v140a60 60 0 0 1-120 0z`, index % 2 ? light : near))}${box(0, 0, 1200, 190, dark)}
${times(3, index => `${box(297 + index * 300, 320, 6, 60, dark)}${disc(300 + index * 300, 396, 26, accent)}`)}
${times(3, index => crate(190 + index * 286, 520))}${box(150, 656, 900, 18, mid)}${times(4, index => crate(50 + index * 286, 740))}${box(0, 880, 1200, 320, mid)}${box(0, 880, 1200, 16, pop)}`
}

/**
 * These keys are spread into one table with those of the other groups, where a repeated name would
 * replace the earlier drawing.
 */
export const work = { charts, code, wireframe, chip, warehouse, market }
