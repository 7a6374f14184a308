/*
 * Draws the welcome panels for two memberships, each with a title and four rights on white tiles.
 * The tiles are placed by their index in the list, so the order of the words is the order on the
 * panel, row by row.
 */
import { lettering } from './hand/lettering.mjs'
import { brown, gold } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { solid } from './hand/stroke.mjs'
import { crown } from './shapes/signs.mjs'

/**
 * One tile of 120 by 72, with x and y at its upper left corner. The guide puts tiles at x 22 or
 * 158 and y 164 or 252; a fifth would start at 340 and run out of the panel's 356.
 */
const right = (text, x, y) =>
  `<rect x="${x}" y="${y}" width="120" height="72" rx="12" fill="#fff"/><circle cx="${x + 60}" cy="${y + 26}" r="13" fill="#f7e3c6"/><circle cx="${x + 60}" cy="${y + 26}" r="5" fill="${gold}"/>${lettering(text, { x: x + 60, y: y + 54, size: 13, colour: brown, weight: 500 })}`

/** What somebody who has just bought a membership can do now. */
const guide = (title, rights) =>
  picture(
    300,
    356,
    `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#fbefd9"/><stop offset="1" stop-color="#f0d3a1"/></linearGradient></defs><rect width="300" height="356" rx="16" fill="url(#g)"/>${place(solid(crown, gold, 1.4), 52, 124, 22)}${lettering(title, { x: 150, y: 104, size: 21, colour: brown, weight: 700 })}${lettering('这些权益现在就能用', { x: 150, y: 134, size: 13, colour: brown, weight: 400 })}${rights.map((text, at) => right(text, 22 + (at % 2) * 136, 164 + Math.floor(at / 2) * 88)).join('')}`,
  )

export const memberGuides = {
  network: guide('会员已开通', ['人脉解锁', '查看访客', '极速联系', '精准搜索']),
  career: guide('职业会员已开通', ['职位优先', '查看访客', '简历置顶', '内推机会']),
  /** Before the title of a section. */
  mark: picture(2, 11, `<rect width="2" height="11" rx="1" fill="${gold}"/>`),
}
