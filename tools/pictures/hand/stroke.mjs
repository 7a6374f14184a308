import { ink } from './palette.mjs'

/** One hand for all: a 24-unit grid, strokes with round ends. */
export const stroke = (shapes, colour = ink, width = 1.6) =>
  `<g fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round">${shapes}</g>`

/** A filled shape whose corners are as round as the ends of a stroke. */
export const solid = (shapes, colour = ink, width = 1.6) =>
  `<g fill="${colour}" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round">${shapes}</g>`
