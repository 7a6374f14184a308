/*
 * Draws the labels that tell how near somebody is, the invitations to change the background, and a
 * white eye. The first two kinds each come from one helper, so they differ in words and colours
 * but not in layout.
 */
import { lettering } from './hand/lettering.mjs'
import { blue, greys, ink } from './hand/palette.mjs'
import { picture, place, squares } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'

const eye =
  '<path d="M2.4 12S6 5.6 12 5.6 21.6 12 21.6 12 18 18.4 12 18.4 2.4 12 2.4 12z"/><circle cx="12" cy="12" r="3"/>'
const shirt = '<path d="M8.4 3.8 3 7l2 4 2.4-1v10.2h9.2V10l2.4 1 2-4-5.4-3.2a3.7 3.7 0 0 1-7.2 0z"/>'

/**
 * Ground and text share one colour, the ground at .16. The text stands at half the width, 13.5 for
 * 27.
 */
const label = (text, colour, width = 27) =>
  picture(
    width,
    16,
    `<rect width="${width}" height="16" rx="4" fill="${colour}" opacity=".16"/>${lettering(text, { x: width / 2, y: 8, size: 10.5, colour, weight: 600 })}`,
  )

/**
 * `ground` may carry its own opacity in the last two hex digits: d9 is about .85 and 29 about .16.
 */
const guide = (ground, colour) =>
  picture(
    123,
    26,
    `<rect width="123" height="26" rx="13" fill="${ground}"/>${place(stroke(shirt, colour, 2), 15, 12, 5.5)}${lettering('换个主页背景', { x: 71, y: 13, size: 12, colour, weight: 600 })}`,
  )

export const profileHeader = {
  // How near somebody is.
  degree0: label('本人', greys[3]),
  degree1: label('1度', '#3474ff'),
  degree2: label('2度', '#5b93ff'),
  degree3: label('3度', greys[3]),
  // Over the head of the page, and on the bar.
  skinGuide: guide('#ffffffd9', ink),
  skinGuideDefault: guide('#0052ff29', blue),
  ...squares(20, { eye: stroke(eye, '#fff', 2) }),
}
