/*
 * Composes larger illustrations as SVG text from the shared props and a few helpers for buildings,
 * clouds and portraits. Each helper returns a string, the strings are joined in a template, and
 * picture receives the result with its width and height. SVG paints in the order of the text, so
 * what comes later covers what came before, and moving a piece changes what is hidden.
 */
import { lettering } from '../hand/lettering.mjs'
import { blue, gold, greys, ink } from '../hand/palette.mjs'
import { picture } from '../hand/picture.mjs'
import { at, bird, deep, dotAt, ground, line, pale, person, plusAt, ringAt, row, sheet, soft } from './props.mjs'

/**
 * Fills a grid row by row, with a step of 8 across and 9 down. In three columns, i = 4 is column 1
 * of row 1 and lands at x = 13, y = 15.
 */
const windows = (columns, rows) =>
  Array.from(
    { length: columns * rows },
    (_, i) =>
      `<rect x="${5 + (i % columns) * 8}" y="${6 + Math.floor(i / columns) * 9}" width="4" height="5" rx="1" fill="#fff" opacity=".75"/>`,
  ).join('')

/**
 * Every house ends at y = 76, whatever its height, and the gold line at 77 covers the foot. Five
 * rows give a height of 55 and a top at 21. The width is columns * 8 + 6, so four columns take 38
 * and leave 5 on either side of the windows.
 */
const house = (x, columns, rows, colour) => {
  const height = rows * 9 + 10
  return at(
    x,
    76 - height,
    `<path d="M0 ${height}V4a4 4 0 0 1 4-4h${columns * 8 - 2}a4 4 0 0 1 4 4v${height - 4}z" fill="${colour}"/>${windows(columns, rows)}`,
  )
}

/**
 * x and y are the left end of the flat base, which is 21 long; the arcs add up to no change in
 * height, so the closing line is level.
 */
const cloud = (x, y) =>
  `<path d="M${x} ${y}a6 6 0 0 1 1-12 9 9 0 0 1 17-1 6.5 6.5 0 0 1 3 13z" fill="${soft}" opacity=".6"/>`

/**
 * The figure reaches less than 32 from its centre, so size / 32 keeps it inside the circle: size
 * 24 scales it by .75. The white fill hides the ends of the dashed lines, which is why members
 * come after them.
 */
const member = (x, y, size, colour) =>
  at(
    x,
    y,
    `<circle r="${size}" fill="#fff" stroke="${soft}" stroke-width="2"/><g transform="scale(${size / 32})">${person(colour)}</g>`,
  )

/**
 * In tab the white stroke is set on the outer group. The figure sets only a fill, so it inherits
 * that stroke, which parts it from the paler one behind.
 */
export const scenes = {
  // With a line of text beneath.
  desk: picture(
    150,
    150,
    `${ground(75, 73, 52)}${at(38, 56, `${sheet(74, 50)}${row(9, 9, 54)}${line(9, 34, 40, pale)}`)}<path d="M26 106h98v4a6 6 0 0 1-6 6H32a6 6 0 0 1-6-6z" fill="${deep}"/>${at(78, 55, bird())}${plusAt(28, 44)}${ringAt(126, 56)}`,
  ),
  skyline: picture(
    192,
    80,
    `${cloud(26, 34)}${cloud(142, 26)}${house(24, 3, 3, soft)}${house(124, 4, 4, soft)}${house(52, 4, 5, deep)}${house(90, 3, 6, soft)}${house(112, 2, 3, deep)}<path d="M6 77h180" stroke="${gold}" stroke-width="3" stroke-linecap="round"/>`,
  ),
  // A page's title stands to its left, and the line after that beneath it.
  network: picture(
    200,
    112,
    `<g transform="translate(38) scale(.82)"><circle cx="136" cy="56" r="54" fill="${deep}" opacity=".12"/><path d="M136 52 84 80M136 52l44-26M136 52l40 40M136 52 98 22" stroke="${soft}" stroke-width="2.5" stroke-dasharray="1 6" stroke-linecap="round"/>${member(136, 52, 24, blue)}${member(84, 82, 14, soft)}${member(180, 26, 15, deep)}${member(176, 92, 14, soft)}${member(98, 22, 12, deep)}${dotAt(60, 40, gold)}</g>`,
  ),
  // Its tip points at the second of five tabs.
  tabBubble: picture(
    270,
    93,
    `<path d="M14 0h242a14 14 0 0 1 14 14v56a14 14 0 0 1-14 14H30l-9.5 8.2a2 2 0 0 1-3.3-1.5V84H14A14 14 0 0 1 0 70V14A14 14 0 0 1 14 0z" fill="#fff"/><circle cx="45" cy="42" r="29" fill="${deep}" opacity=".16"/><g transform="translate(45 61) scale(.86)">${bird()}</g><path d="M22 62.5h46" stroke="${gold}" stroke-width="4" stroke-linecap="round"/>${lettering('认识更多同行', { x: 136, y: 31, size: 18, colour: ink, weight: 700 })}${lettering('老同事、新朋友，都在人脉里', { x: 168, y: 56, size: 13, colour: greys[3], weight: 400 })}`,
  ),
  tab: picture(
    65,
    55,
    `<rect width="65" height="55" rx="12" fill="#fff"/><g transform="translate(24 19) scale(.62)">${person(soft)}</g><g transform="translate(38 19) scale(.68)" stroke="#fff" stroke-width="4">${person(blue)}</g>${lettering('人脉', { x: 32.5, y: 44, size: 11, colour: blue, weight: 600 })}`,
  ),
}
