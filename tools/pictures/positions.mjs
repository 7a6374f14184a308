/*
 * Draws how a position is published, how talents are invited to it and how positions are imported
 * or searched. The local helpers build strings around the origin or a corner, `at` moves them into
 * place, and picture takes the joined result. Order matters, since sheets and discs hide the ends
 * of lines painted before them.
 */
import { lettering } from './hand/lettering.mjs'
import { blue, gold } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'
import { link, tick } from './shapes/signs.mjs'
import { at, deep, dotAt, ground, line, pale, person, plusAt, ringAt, row, sheet, soft } from './states/props.mjs'

/**
 * Lines start at 11 and the longest is 44, so the 66-wide sheet keeps a margin of 11 on the right
 * as well. Placed at 135, 24 in `invited`, its middle falls on 168, 61, over the point where the
 * dotted ways begin.
 */
const position = `${sheet(66, 74)}${line(11, 13, 34, deep)}${line(11, 25, 44)}${line(11, 35, 26, pale)}${row(11, 50, 44)}`

/**
 * Centred on 0, 0 for any size, because the sign is 1.2 times the size wide and starts at minus
 * half of that: 17 gives 20.4 from -10.2. The coloured disc is 2.5 smaller, which leaves the white
 * rim.
 */
const sign = (shapes, size, colour = blue) =>
  `<circle r="${size}" fill="#fff"/><circle r="${size - 2.5}" fill="${colour}"/>${place(stroke(shapes, '#fff', 2.6), size * 1.2, -size * 0.6)}`

/**
 * The person scales with the disc, so a size of 16 draws it at half. The white fill hides the end
 * of a dotted way: in `invited`, one ends at 72, 38, inside the disc of 17 around 66, 38.
 */
const talent = (x, y, size, colour) =>
  at(
    x,
    y,
    `<circle r="${size}" fill="#fff" stroke="${soft}" stroke-width="2"/><g transform="scale(${size / 32})">${person(colour)}</g>`,
  )

/**
 * The body is 38 wide and 22 high, and the tail reaches down to 28. Its line runs from 8 to 30,
 * which leaves 8 on both sides; a change of width needs both numbers changed.
 */
const bubble = (x, y, colour) =>
  at(
    x,
    y,
    `<path d="M0 6a6 6 0 0 1 6-6h26a6 6 0 0 1 6 6v10a6 6 0 0 1-6 6H12l-7 6v-6.200A6 6 0 0 1 0 16z" fill="${colour}"/>${line(8, 9, 22, '#fff', 4)}`,
  )

/** A position that goes out, and how one comes in from elsewhere. */
export const positions = {
  published: picture(
    142,
    142,
    `${ground(71, 68, 50)}${at(38, 28, position)}${at(102, 96, sign(tick, 17))}${plusAt(22, 50)}${ringAt(118, 42)}${dotAt(120, 62)}`,
  ),
  // Talents are invited to it.
  invited: picture(
    335,
    123,
    `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="#eef3ff"/><stop offset="1" stop-color="#d5e1ff"/></linearGradient></defs><rect width="335" height="123" rx="12" fill="url(#g)"/><path d="M168 62 72 38M168 62 62 92M168 62l98-26M168 62l106 30" stroke="${deep}" stroke-width="2.5" stroke-dasharray="1 6" stroke-linecap="round"/>${at(135, 24, position)}${talent(66, 38, 17, blue)}${talent(54, 92, 13, soft)}${talent(270, 36, 14, soft)}${talent(280, 92, 17, deep)}${bubble(88, 14, blue)}${bubble(222, 62, gold)}`,
  ),
  importCard: picture(
    351,
    70,
    `<circle cx="300" cy="8" r="62" fill="${deep}" opacity=".14"/><circle cx="214" cy="78" r="30" fill="${deep}" opacity=".1"/>`,
  ),
  importLogo: picture(
    42,
    31,
    `<g transform="translate(2 1) scale(.38)">${sheet(66, 74, pale)}${line(11, 16, 40, soft, 8)}${line(11, 34, 28, soft, 8)}</g>${at(30, 19, sign('<path d="M12 4.400v13.400M5.8 12.2 12 18.400l6.2-6.2"/>', 11))}`,
  ),
  importButton: picture(
    84,
    48,
    `<rect x="8" y="10" width="68" height="28" rx="14" fill="${blue}"/>${lettering('去导入', { x: 42, y: 24, size: 13, colour: '#fff', weight: 600 })}`,
  ),
  importHeader: picture(
    150,
    120,
    `${ground(84, 56, 46)}${at(30, 26, `<g transform="scale(.8)">${position}</g>`, -6)}${at(80, 30, `<g transform="scale(.8)">${position}</g>`, 4)}${at(78, 84, sign(link, 16))}${ringAt(136, 22)}${plusAt(20, 20)}`,
  ),
  // Talents are looked for.
  searchCard: picture(
    351,
    124,
    `<circle cx="306" cy="22" r="70" fill="${deep}" opacity=".12"/><circle cx="232" cy="120" r="34" fill="${deep}" opacity=".08"/><g fill="none" stroke="${deep}" stroke-width="9" stroke-linecap="round" opacity=".2"><circle cx="300" cy="44" r="24"/><path d="m318 62 16 16"/></g>`,
  ),
}
