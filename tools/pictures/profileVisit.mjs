/*
 * Draws the heading of the visitor record and a picture of visitors who stay hidden.
 */
import { lettering } from './hand/lettering.mjs'
import { blue, gold, greys, ink } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'

const eye =
  '<path d="M2.4 12S6 5.6 12 5.6 21.6 12 21.6 12 18 18.4 12 18.4 2.4 12 2.4 12z"/><circle cx="12" cy="12" r="3"/>'
const bust = (x, y, size, fill) =>
  place(
    `<g fill="${fill}"><circle cx="12" cy="8.4" r="4.4"/><path d="M3.4 21c0-4.6 3.8-7 8.6-7s8.6 2.4 8.6 7z"/></g>`,
    size,
    x,
    y,
  )

/**
 * The gold figure comes after the grey ones and so stands in front of them. The eye, 22 wide from
 * 109, 63, has its middle on 120, 74, the centre of the blue disc; move them together.
 */
export const profileVisit = {
  title: picture(147, 57, lettering('访客记录', { x: 69, y: 20, size: 19, colour: ink })),
  hiddenVisitors: picture(
    168,
    100,
    `<ellipse cx="84" cy="92" rx="66" ry="6" fill="${greys[0]}"/>${bust(12, 28, 52, greys[1])}${bust(104, 28, 52, greys[1])}${bust(48, 12, 72, gold)}<circle cx="120" cy="74" r="18" fill="${blue}"/>${place(stroke(eye, '#fff', 2), 22, 109, 63)}`,
  ),
}
