/*
 * Draws the dark grounds behind medals, and the beam, shadow and ornament that go with one.
 * `ground` fills a square with the night colour, lays a light over it for each glow, and puts
 * further shapes on top. Both the lights and the beam fade to no opacity, so they end without an
 * edge.
 */
import { picture } from '../hand/picture.mjs'

const night = '#383a4c'

/**
 * `userSpaceOnUse` makes the centre and radius count in units of the picture; otherwise 300 would
 * be read as 300 times the width of the rectangle.
 */
const glow = (id, x, y, size, colour, opacity) =>
  `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${size}"><stop stop-color="${colour}" stop-opacity="${opacity}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`

/** The dark page's upper end, which fades into it. */
const ground = (glows, shapes = '') => {
  // Each glow needs an id of its own, or the rectangles would all show the same light.
  const ids = glows.map((_, i) => `g${i}`)
  const defs = glows.map((at, i) => glow(ids[i], ...at)).join('')
  const lights = ids.map(id => `<rect width="375" height="375" fill="url(#${id})"/>`).join('')
  return picture(375, 375, `<defs>${defs}</defs><rect width="375" height="375" fill="${night}"/>${lights}${shapes}`)
}

const sparks = [
  [38, 128, 2],
  [92, 84, 1.5],
  [150, 152, 1.5],
  [214, 70, 2],
  [276, 138, 1.5],
  [330, 96, 2.5],
]
  .map(([x, y, size]) => `<circle cx="${x}" cy="${y}" r="${size}" fill="#ffe9c2" opacity=".35"/>`)
  .join('')

/** From a corner down to the medal; its wide end is soft. */
const beam = `<defs><linearGradient id="b" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#fff" stop-opacity=".34"/><stop offset=".9" stop-color="#fff" stop-opacity="0"/></linearGradient></defs><path d="M0 0L300 188Q262 268 176 300z" fill="url(#b)"/>`

/**
 * Centred on 4.5, half the ornament's height: size 3.5 at 27 reaches from 1 to 8 and from 23.5 to
 * 30.5.
 */
const diamond = (x, size) => `<path d="M${x} ${4.5 - size}l${size} ${size}-${size} ${size}-${size}-${size}z"/>`

/** Drawn into `growth/medal`. */
export const medals = {
  wall: ground(
    [
      [300, 10, 240, '#8f7bd8', 0.5],
      [40, 60, 220, '#4d6fc4', 0.42],
    ],
    sparks,
  ),
  stage: ground([[188, 150, 190, '#8e96d6', 0.42]]),
  beam: picture(300, 300, beam),
  shadow: picture(
    150,
    25,
    '<defs><radialGradient id="s"><stop stop-color="#0c0d14" stop-opacity=".62"/><stop offset="1" stop-color="#0c0d14" stop-opacity="0"/></radialGradient></defs><ellipse cx="75" cy="12.500" rx="75" ry="12.500" fill="url(#s)"/>',
  ),
  ornament: picture(
    31,
    9,
    `<g fill="#edcd9f"><path d="M0 4.500L18 3.800v1.400z" opacity=".7"/>${diamond(21, 2)}${diamond(27, 3.5)}</g>`,
  ),
}
