import { lettering } from './hand/lettering.mjs'
import { picture } from './hand/picture.mjs'

/** A pennant with a lighter half. The place's number is written over it. */
const medal = (colour, edge) =>
  picture(
    18,
    21,
    `<path d="M2.4 0h13.2A2.4 2.4 0 0 1 18 2.400v14.200c0 .9-.5 1.7-1.3 2.100L10 20.800a2.4 2.4 0 0 1-2 0L1.3 18.700A2.4 2.4 0 0 1 0 16.600V2.400A2.4 2.4 0 0 1 2.4 0z" fill="${colour}"/><path d="M0 2.400A2.4 2.4 0 0 1 2.4 0h13.200A2.4 2.4 0 0 1 18 2.400v1.400H0z" fill="${edge}"/>`,
  )

/** The first three of a list, and the tab that leads to its rules. */
export const ranks = {
  medal1: medal('#fb5c47', '#d93f2b'),
  medal2: medal('#ff8f1f', '#e0740a'),
  medal3: medal('#f0ab00', '#cf9000'),
  rules: picture(
    24,
    40,
    `<path d="M24 0v40H8a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8z" fill="#2a2c66" opacity=".9"/>${lettering('规', { x: 12.5, y: 13, size: 12, colour: '#fff', weight: 600 })}${lettering('则', { x: 12.5, y: 27, size: 12, colour: '#fff', weight: 600 })}`,
  ),
}
