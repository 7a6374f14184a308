/*
 * Turns each of 1 to 8 into two pairs of key and shapes, plain1 and lit1 up to plain8 and lit8,
 * which Object.fromEntries joins into one object before squares receives it.
 */
import { lettering } from './hand/lettering.mjs'
import { blue, off } from './hand/palette.mjs'
import { squares } from './hand/picture.mjs'
import { disc } from './shapes/frames.mjs'

const digit = (number, colour) => lettering(`${number}`, { x: 12, y: 12, size: 15, colour, weight: 800 })

/** 1 to 8, each plain and lit. */
export const numbers = squares(
  24,
  Object.fromEntries(
    Array.from({ length: 8 }, (_, i) => i + 1).flatMap(number => [
      [
        `plain${number}`,
        `<circle cx="12" cy="12" r="11" fill="none" stroke="${off}" stroke-width="2"/>${digit(number, '#9a9dab')}`,
      ],
      [`lit${number}`, disc(blue) + digit(number, '#fff')],
    ]),
  ),
)
