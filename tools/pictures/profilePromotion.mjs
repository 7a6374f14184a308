/*
 * Shows where a member's broadcast appears, on small mock screens, and draws two membership
 * banners. Bars and discs stand for text and faces; `row` and `said` combine them, and `screen`
 * puts the result in a frame.
 */
import { lettering } from './hand/lettering.mjs'
import { blue, greys } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'

const horn = '<path d="M4 9.6v4.8h3.6L15 19V5L7.6 9.6zM18.4 9a4.4 4.4 0 0 1 0 6"/>'
/**
 * Half the height as radius makes the ends fully round.
 */
const bar = (x, y, width, fill = greys[0], height = 8) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${fill}"/>`
const face = (x, y, size) => `<circle cx="${x}" cy="${y}" r="${size}" fill="${greys[1]}"/>`
/**
 * The horn and the text are placed from x and y, so the label moves as one; `width` stretches the
 * ground alone.
 */
const said = (x, y, width) =>
  `<rect x="${x}" y="${y}" width="${width}" height="24" rx="6" fill="#fff4de"/>${place(stroke(horn, '#c8862d', 2.2), 14, x + 6, y + 5)}${lettering('小广播', { x: x + 44, y: y + 12, size: 11, colour: '#8a5a17', weight: 600 })}`

/**
 * The border is 2 wide and centred on its edge, so the inset of 1 keeps it whole inside the
 * picture.
 */
const screen = shapes =>
  picture(
    234,
    320,
    `<rect x="1" y="1" width="232" height="318" rx="18" fill="#fff" stroke="${greys[1]}" stroke-width="2"/>${bar(92, 14, 50, greys[1])}${shapes}`,
  )
/**
 * A plain row needs 56 units, as 120, 176 and 232 show. With the label it needs more: at 42 the
 * label runs from 80 to 104, so the next row starts at 120.
 */
const row = (y, isSaid) =>
  `${face(40, y + 20, 18)}${bar(70, y + 6, 62, greys[2])}${bar(70, y + 22, 104)}${isSaid ? said(70, y + 38, 140) : ''}`

/**
 * `ink` is the colour of both texts, so it has to stand out against `light` and `dark`.
 */
const banner = (text, light, dark, ink) =>
  picture(
    351,
    75,
    `<defs><linearGradient id="g"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs><rect width="351" height="75" rx="8" fill="url(#g)"/><circle cx="312" cy="14" r="52" fill="#fff" opacity=".1"/><circle cx="330" cy="66" r="34" fill="#fff" opacity=".1"/>${lettering(text, { x: 132, y: 28, size: 19, colour: ink })}${lettering('结识同频的决策者', { x: 97, y: 52, size: 12, colour: ink, weight: 400 })}`,
  )

export const profilePromotion = {
  horn: picture(24, 24, stroke(horn, '#fff', 2)),
  onCard: screen(
    `<rect x="14" y="38" width="206" height="116" rx="12" fill="${blue}" opacity=".1"/>${face(52, 74, 22)}${bar(86, 58, 66, greys[2])}${bar(86, 76, 104, greys[1])}${said(28, 114, 178)}${[176, 206, 236, 266].map(y => bar(20, y, 194)).join('')}`,
  ),
  onList: screen(`${row(42, true)}${row(120)}${row(176)}${row(232)}`),
  cxo: banner('CXO俱乐部会员专享', '#2b2f45', '#4d5478', '#f2d9a8'),
  entrepreneur: banner('企业家会员尊享权益', '#f3dfb7', '#d9ae69', '#573300'),
}
