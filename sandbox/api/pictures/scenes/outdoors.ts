/*
 * Draws six outdoor scenes as SVG text on the 1200 square. Depth comes from order: sky first, then
 * far, mid and near layers, each covering the foot of the one before. Shapes often run past the
 * edges or below the next layer, so that no gap shows. Every scene takes its varying places, sizes
 * or colours from the one chance function, in the order in which the code runs.
 */
import { pick } from '../../../world/seeded'
import type { Draw } from './Draw'
import { box, disc, faded, placed, shape, stroke, times } from './shapes'

const dusk: Draw = ({ sky, far, mid, near, dark, light, accent }, chance) => {
  // One row of eleven towers, 112 apart and 90 to 140 wide, so that neighbours often overlap. Each
  // tower is followed by its windows, and a later tower may cover those of the one before.
  const row = (base: number, height: number, fill: string, lit: string) =>
    times(11, index => {
      const w = 90 + chance() * 50
      // Between 45 and 100 percent of the row's height, which keeps the skyline uneven.
      const h = height * (0.45 + chance() * 0.55)
      const x = index * 112 - 20
      // One floor fewer than would fit leaves room at the foot: h = 250 gives 5 - 1 = 4. The
      // lowest tower used here is 99 high and still has one.
      const windows = times(Math.floor(h / 46) - 1, floor =>
        times(3, column => (chance() < 0.4 ? box(x + 14 + column * 28, base - h + 24 + floor * 46, 14, 22, lit) : '')),
      )
      // The extra 700 carries the tower below the drawing, so its foot never shows.
      return box(x, base - h, w, h + 700, fill) + windows
    })

  // Rows go from back to front, each with a lower base and a smaller height, so the roofs behind
  // stay in sight.
  return `${box(0, 0, 1200, 1200, sky)}${box(0, 420, 1200, 800, far)}${faded(0.5, box(0, 300, 1200, 120, far))}
${disc(360 + chance() * 480, 500, 120, accent)}${faded(0.25, disc(600, 500, 260, light))}
${row(800, 380, mid, light)}${row(900, 330, near, accent)}${row(990, 220, dark, accent)}`
}

const mountains: Draw = ({ sky, far, mid, near, dark, light, accent }, chance) => {
  // Nine points, 150 apart, span the full 1200. Odd ones are peaks and even ones valleys: for y =
  // 700 and a height of 260, peaks lie between 440 and 570 and valleys between 648 and 700.
  const ridge = (y: number, height: number, fill: string) => {
    const peaks = Array.from({ length: 9 }, (_, index) => {
      const top = index % 2 ? y - height * (0.5 + chance() * 0.5) : y - chance() * height * 0.2
      return `L${index * 150} ${Math.round(top)}`
    })
    // The outline starts and ends at 1200, the lower edge, which makes the line of peaks a solid
    // shape.
    return shape(`M0 1200V${y}${peaks.join('')}V1200z`, fill)
  }
  // The tip is at x,y. The side goes 0.4 of the size to the right and the base 0.8 back, so the
  // tree is even on both sides.
  const tree = (x: number, y: number, size: number) =>
    shape(`M${x} ${y}l${size * 0.4} ${size}h-${size * 0.8}z`, dark) + box(x - 4, y + size, 8, size * 0.2, dark)

  return `${box(0, 0, 1200, 1200, sky)}${disc(300 + chance() * 600, 400, 84, accent)}
${faded(0.8, `${box(240, 360, 220, 26, light, 13)}${box(760, 450, 260, 26, light, 13)}${box(700, 424, 160, 26, light, 13)}`)}
${ridge(700, 260, far)}${ridge(790, 220, mid)}${ridge(900, 170, near)}
${shape('M0 930q300-70 620 0t580-20v300H0z', dark)}${times(12, index => tree(40 + index * 100 + chance() * 40, 800 + chance() * 50, 80 + chance() * 50))}`
}

const sea: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  // One throw places three things: the tower goes to one side, the boat and the sun to the other.
  const left = chance() < 0.5
  // Each repeat is a crest of 75 and, by the t command, its mirror image as a trough of 75. Eight
  // repeats of 150 give exactly 1200.
  const wave = (y: number, fill: string) => shape(`M0 ${y}${times(8, () => 'q37-22 75 0t75 0')}V1200H0z`, fill)

  // Boat and tower come after the third wave and before the last one, which closes the foreground.
  return `${box(0, 0, 1200, 1200, sky)}${disc(left ? 800 : 400, 470, 100, accent)}${wave(620, far)}${wave(700, mid)}${wave(800, near)}
${placed(left ? 700 : 300, 560, `${shape('M0 130h220l-40 54H40z', pop)}${shape('M104 0v118H20z', light)}${shape('M118 24v94h72z', light)}${box(108, 0, 8, 132, dark)}`)}
${placed(left ? 260 : 840, 400, `${shape('M-60 420c20-60 200-60 220 0z', dark)}${shape('M22 60h56l18 320H4z', light)}${shape('M18 130h64l4 70H14zM10 270h80l4 70H6z', pop)}${box(18, 18, 64, 44, accent)}${shape('M10 20l40-40 40 40z', dark)}`)}
${wave(890, dark)}${times(3, index => stroke(`M${400 + index * 90} ${350 + (index % 2) * 36}q14-14 28 0q14-14 28 0`, dark, 5))}`
}

const rain: Draw = ({ far, mid, near, dark, light, accent, pop }, chance) => {
  // The umbrella is joined last, so it covers the upper end of its stick. The scale applies about
  // the top of the figure, at 520.
  const walker = (x: number, colour: string, coat: string, scale: number) =>
    placed(
      x,
      520,
      `${box(-3, 20, 6, 210, dark)}${disc(0, 118, 30, '#f3c8a4')}${shape('M-32 176c0-44 64-44 64 0l18 124h-100z', coat)}${box(-22, 296, 16, 70, dark)}${box(8, 296, 16, 70, dark)}
${shape('M-140 96c6-150 274-150 280 0-17-20-53-20-70 0-17-20-53-20-70 0-17-20-53-20-70 0-17-20-53-20-70 0z', colour)}`,
      scale,
    )

  // The drops are rounded here because stroke puts a path in as it is. They share one faded group,
  // so drops that cross don't get denser.
  return `${box(0, 0, 1200, 1200, mid)}${times(6, index => box(index * 210 - 20, 200 + chance() * 160, 170, 800, near))}
${times(26, () => box(20 + chance() * 1150, 380 + chance() * 380, 26, 34, pick(chance, [accent, far]), 3))}
${box(0, 880, 1200, 320, dark)}${times(9, index => faded(0.35, box(60 + index * 130, 930 + chance() * 90, 60 + chance() * 90, 10, accent, 5)))}
${walker(420, pop, light, 1)}${walker(740, accent, far, 0.94)}
${faded(
  0.5,
  times(70, () => stroke(`M${Math.round(chance() * 1200)} ${Math.round(chance() * 1200)}l-10 44`, light, 3)),
)}`
}

/**
 * The landscape is clipped to a rounded opening 26 inside the frame: 150 + 26 = 176, and 900 - 52
 * = 848 wide. What belongs to the compartment follows after the clipped group. The cup is 96 high
 * and starts at 700, so it stands on the table at 796.
 */
const train: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => `${box(0, 0, 1200, 1200, light)}
${box(150, 270, 900, 470, near, 56)}<clipPath id="window"><rect x="176" y="296" width="848" height="418" rx="38"/></clipPath>
<g clip-path="url(#window)">${box(150, 270, 900, 470, sky)}${disc(300 + chance() * 600, 410, 52, accent)}
${shape('M100 620L340 430 520 570 720 400 1100 640V800H100z', far)}${shape('M100 650q250-90 480-20t520-40v200H100z', mid)}
${times(7, index => disc(210 + index * 130 + chance() * 50, 680, 34 + chance() * 18, near))}
${box(620 + chance() * 200, 280, 14, 460, dark)}${stroke('M150 350q480 60 900-10', dark, 4)}</g>
${box(0, 800, 1200, 400, far)}${box(330, 796, 540, 34, dark, 14)}${box(580, 830, 40, 370, near)}
${placed(470, 700, `${shape('M0 0h76l-8 96H8z', pop)}${box(-6, -12, 88, 18, dark, 8)}`)}${placed(640, 768, `${box(0, 0, 170, 28, accent, 6)}${box(12, -22, 146, 24, mid, 6)}`)}`

const bikes: Draw = ({ sky, far, mid, near, dark, light, accent, pop }, chance) => {
  // The tyre is written out as a circle because disc can only fill.
  const wheel = (x: number) =>
    `<circle cx="${x}" cy="150" r="66" fill="none" stroke="${dark}" stroke-width="11"/>${disc(x, 150, 12, dark)}`
  const bike = (colour: string) => `${wheel(0)}${wheel(210)}
${stroke('M0 150L58 40H168L105 150H0M58 40L105 150M168 40L210 150M168 40L158 0h-28', colour, 14)}
${box(34, 18, 54, 16, dark, 8)}${shape('M176 34h66l-8 46h-50z', accent)}`
  // Picked once, outside the loop, so the three bikes share a colour.
  const colour = pick(chance, [pop, near])

  // The trunks reach 820, and the ground from 800 covers their ends.
  return `${box(0, 0, 1200, 1200, sky)}${times(5, index => box(index * 260 - 40, 330 + chance() * 120, 200, 700, far))}
${times(4, index => placed(170 + index * 290, 430, `${box(-9, 60, 18, 330, near)}${disc(0, 20, 92, mid)}${disc(58, 66, 58, mid)}`))}
${box(0, 800, 1200, 400, near)}${box(0, 860, 1200, 10, light)}${times(3, index => placed(170 + index * 320, 650, bike(colour)))}`
}

export const outdoors = { dusk, mountains, sea, rain, train, bikes }
