import { toBeziers } from './toBeziers.mjs'

// Small vector animations from plain descriptions. Only what the players of the browser and of the device share is used:
// shapes, transforms, trimmed lines and opacity.

const soft = { i: { x: 0.4, y: 1 }, o: { x: 0.6, y: 0 } }
const even = { i: { x: 1, y: 1 }, o: { x: 0, y: 0 } }

/** A fixed value, or what it is at some frames: { 0: 100, 20: 0 }. */
function value(given, pace = soft) {
  if (typeof given === 'number' || Array.isArray(given)) return { a: 0, k: given }
  const steps = Object.entries(given).map(([frame, at]) => ({ t: Number(frame), s: [at].flat(), ...pace }))
  return { a: 1, k: steps }
}

const toColour = hex => ({ a: 0, k: [1, 3, 5].map(at => Number.parseInt(hex.slice(at, at + 2), 16) / 255).concat(1) })

const still = { ty: 'tr', p: value([0, 0]), a: value([0, 0]), s: value([100, 100]), r: value(0), o: value(100) }

/** `trim` draws a line from and to a share of its length, in percent. */
export const shape = ({ d, fill, line, width, trim }) => ({
  ty: 'gr',
  it: [
    ...toBeziers(d).map(path => ({ ty: 'sh', ks: { a: 0, k: path } })),
    ...(trim ? [{ ty: 'tm', s: value(trim.from), e: value(trim.to), o: value(0), m: 1 }] : []),
    ...(line ? [{ ty: 'st', c: toColour(line), o: value(100), w: value(width), lc: 2, lj: 2 }] : []),
    ...(fill ? [{ ty: 'fl', c: toColour(fill), o: value(100), r: 1 }] : []),
    still,
  ],
})

/** Shapes that move together, around the point of theirs that stands at `at`. The first lies beneath the others. */
export const layer = (
  shapes,
  { at = [0, 0], centre = [0, 0], scale = [100, 100], turn = 0, isEven, opacity = 100 } = {},
) => ({
  shapes: shapes.map(shape).reverse(),
  ks: { p: value(at), a: value(centre), s: value(scale), r: value(turn, isEven ? even : soft), o: value(opacity) },
})

/** The first layer lies beneath the others; 60 frames are a second. */
export function animation(width, height, frames, layers) {
  const drawn = layers.map((one, i) => ({
    ddd: 0,
    ind: i + 1,
    ty: 4,
    sr: 1,
    ao: 0,
    bm: 0,
    ip: 0,
    op: frames,
    st: 0,
    ...one,
  }))
  const whole = {
    v: '5.7.0',
    fr: 60,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    ddd: 0,
    assets: [],
    layers: drawn.reverse(),
  }
  return JSON.stringify(whole, (_, item) => (typeof item === 'number' ? Math.round(item * 1000) / 1000 : item))
}
