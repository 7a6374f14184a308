/*
 * Draws the pictures of an employer ranking: pedestals for the first three places, a head board in
 * two heights, and small signs. Shapes and words are joined as SVG text on fixed coordinates, and
 * picture gives the result its width and height. It all happens once, while the module loads, so
 * importers get finished pictures and have nothing to call.
 */
import { lettering } from './hand/lettering.mjs'
import { amber, blue, gold, red } from './hand/palette.mjs'
import { picture, place, squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { crown, refresh, star } from './shapes/signs.mjs'

/** Thin enough to lie on a dark card as on a white one. */
const pedestal = (number, width, height, colour) =>
  picture(
    width,
    height,
    `<defs><linearGradient id="fade" x2="0" y2="1"><stop stop-color="${colour}" stop-opacity=".42"/><stop offset="1" stop-color="${colour}" stop-opacity=".08"/></linearGradient></defs><rect width="${width}" height="${height}" rx="10" fill="url(#fade)"/>${place(solid(crown, colour), 18, width / 2 - 28, 9)}${lettering(`TOP${number}`, { x: width / 2 + 10, y: 19, size: 14, colour, weight: 800 })}`,
  )

const cup = `${solid('<path d="M7 4.500h10v6a5 5 0 0 1-10 0z"/>', gold)}${stroke('<path d="M12 15.500v3.300M8.500 20h7M6.800 6H4.400c0 3 1 4.700 3 5.100M17.200 6h2.400c0 3-1 4.700-3 5.100"/>', gold, 1.8)}`

/**
 * Positions are shares of the ground, so one pattern fits both boards. Sizes run 7, 10, 13 by
 * index % 3, and heights alternate between 0.14 and 0.34: on a board 145 high the first star is 7
 * wide at x 30, y 20.3.
 */
const stars = (width, height) =>
  [0.08, 0.2, 0.34, 0.68, 0.82, 0.94]
    .map((x, index) =>
      place(solid(star, gold, 0.8), 7 + (index % 3) * 3, width * x, height * (0.14 + (index % 2) * 0.2)),
    )
    .join('')

/** Fades out below, where the companies begin. */
const board = (height, ends, drawing) =>
  picture(
    375,
    height,
    `<defs><linearGradient id="night" x2="0" y2="1"><stop stop-color="#1c2a6b"/><stop offset="${ends}" stop-color="#3a55c4"/><stop offset="1" stop-color="#3a55c4" stop-opacity="0"/></linearGradient></defs><rect width="375" height="${height}" fill="url(#night)"/><g opacity=".7">${stars(375, height)}</g>${drawing}`,
  )

const title = (text, x, y, size) => lettering(text, { x, y, size, colour: '#fff', weight: 800 })
const line = (x, y) => lettering('好公司，大家说了算', { x, y, size: 13, colour: gold, weight: 500 })

/**
 * The low board keeps its colour down to 0.99 of its height; the tall one starts to fade at 0.7,
 * about 312 of 446. On the tall one everything centres on 187.5, half of 375: the cup is 132 wide
 * and so starts at 121.5.
 */
export const hotRanks = {
  place1: pedestal(1, 124, 200, '#e8543f'),
  place2: pedestal(2, 108, 176, '#e0802a'),
  place3: pedestal(3, 108, 176, '#c99412'),
  board: board(145, 0.99, place(cup, 84, 262, 28) + title('年度雇主榜', 122, 60, 32) + line(104, 96)),
  boardTall: board(446, 0.7, place(cup, 132, 121.5, 34) + title('年度雇主榜', 187.5, 202, 40) + line(187.5, 244)),
  fresh: picture(
    24,
    13,
    `<rect width="24" height="13" rx="3" fill="${red}"/>${lettering('NEW', { x: 12, y: 6.5, size: 8, colour: '#fff', weight: 800 })}`,
  ),
  cup: picture(12, 14, place(solid('<path d="M6 4h12v7a6 6 0 0 1-12 0zM10.500 16h3v4h-3z"/>', amber), 14, -1, 0)),
  /** Sticks to the edge of the screen. */
  rules: picture(
    29,
    72,
    `<path d="M29 0v72H9a9 9 0 0 1-9-9V9a9 9 0 0 1 9-9z" fill="#0b1440" opacity=".55"/>${[...'榜单规则'].map((sign, index) => lettering(sign, { x: 15, y: 14 + index * 15, size: 12, colour: '#fff', weight: 500 })).join('')}`,
  ),
}

/**
 * The key becomes the picture's name in the result, so renaming it changes what importers must ask
 * for.
 */
export const headline = squares(16, { load_new_icon: stroke(refresh, blue, 2) })
