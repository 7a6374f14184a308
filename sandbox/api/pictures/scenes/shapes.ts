/**
 * Makes the small pieces of SVG text from which the scenes are joined. Some give a single element;
 * the others take finished markup and wrap a group round it, so they can be nested freely. Numbers
 * are shortened, but path strings go in unchanged.
 */
export const box = (x: number, y: number, w: number, h: number, fill: string, r = 0) =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(w)}" height="${round(h)}" rx="${r}" fill="${fill}"/>`

export const disc = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="${fill}"/>`

export const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`

export const stroke = (path: string, colour: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`

/** The drawing made `count` times, side by side or one over the other. */
export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('')

/**
 * Degrees, clockwise on the screen, about x,y in the drawing's own coordinates.
 */
export const turned = (angle: number, x: number, y: number, drawing: string) =>
  `<g transform="rotate(${round(angle)} ${round(x)} ${round(y)})">${drawing}</g>`

/**
 * The scale works first and the move after it, so x and y are not scaled.
 */
export const placed = (x: number, y: number, drawing: string, scale = 1) =>
  `<g transform="translate(${round(x)} ${round(y)}) scale(${scale})">${drawing}</g>`

export const faded = (opacity: number, drawing: string) => `<g opacity="${opacity}">${drawing}</g>`

/**
 * One decimal keeps the text short: 12.345 becomes 12.3.
 */
const round = (value: number) => Math.round(value * 10) / 10
