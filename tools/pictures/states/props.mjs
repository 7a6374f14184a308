import { blue, gold, greys } from '../hand/palette.mjs'
import { birdParts, drawParts, openEye, shutEye } from '../shapes/bird.mjs'

// What the scenes share, in units of the screen. Three tones of blue and a little gold stand on light and dark ground.
export const pale = '#e4ecff'
export const soft = '#bccfff'
export const deep = '#7fa4ff'

/** A disc behind the scene and a shadow beneath it. */
export const ground = (x = 80, y = 78, radius = 56) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${deep}" opacity=".14"/><ellipse cx="${x}" cy="${y + 58}" rx="${radius * 0.86}" ry="4.5" fill="${greys[3]}" opacity=".16"/>`

export const at = (x, y, shapes, turn = 0) => `<g transform="translate(${x} ${y}) rotate(${turn})">${shapes}</g>`

/** A sheet with its corner at 0, 0. The rim parts white from white. */
export const sheet = (width, height, colour = '#fff') =>
  `<rect width="${width}" height="${height}" rx="7" fill="${colour}" stroke="${soft}" stroke-width="2"/>`

export const line = (x, y, width, colour = soft, height = 5) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${colour}"/>`

/** A row of a list: a picture and two lines. */
export const row = (x, y, width, colour = soft) =>
  `<circle cx="${x + 8}" cy="${y + 8}" r="8" fill="${colour}"/>${line(x + 22, y + 1.5, width - 22, colour)}${line(x + 22, y + 10, (width - 22) * 0.6, pale)}`

export const magnifier = (shapes = '') =>
  `<path d="m17 17 15 15" stroke="${gold}" stroke-width="8" stroke-linecap="round"/><circle r="22" fill="${blue}"/><circle r="16.5" fill="#fff"/>${shapes}`

export const person = colour =>
  `<g fill="${colour}"><circle cy="-9" r="9"/><path d="M-18 20C-18 9.5-10.5 4 0 4s18 5.5 18 16c0 2-1.2 3-3 3h-30c-1.8 0-3-1-3-3z"/></g>`

export const bird = (isAsleep = false) => drawParts([...birdParts, isAsleep ? shutEye : openEye])

export const branch = (from, to, y) =>
  `<path d="M${from} ${y + 3}C${from + 30} ${y - 1} ${to - 40} ${y + 4} ${to} ${y - 2}" fill="none" stroke="${gold}" stroke-width="5" stroke-linecap="round"/><path d="M${to - 26} ${y}c4-10 13-13 20-11-1 8-9 13-20 11zM${from + 18} ${y + 3}c0 8 6 13 13 13 1-7-4-13-13-13z" fill="${deep}"/>`

/** Small signs in the air. */
export const plusAt = (x, y, colour = deep) =>
  `<path d="M${x - 4} ${y}h8M${x} ${y - 4}v8" stroke="${colour}" stroke-width="2.4" stroke-linecap="round"/>`
export const ringAt = (x, y, colour = gold) =>
  `<circle cx="${x}" cy="${y}" r="3.5" fill="none" stroke="${colour}" stroke-width="2.4"/>`
export const dotAt = (x, y, colour = deep) => `<circle cx="${x}" cy="${y}" r="2.5" fill="${colour}"/>`
