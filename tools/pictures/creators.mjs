/*
 * Draws the titles of creators, a level and a name between two laurels, with the bubble and the
 * arrow that go with them.
 */
import { lettering } from './hand/lettering.mjs'
import { amber, red } from './hand/palette.mjs'
import { picture, squares } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'

/** As clear on a dark card as on a white one. */
const colours = ['#8a90a6', '#3f9a8a', '#3f7bff', '#8560f0', '#e08a1e']

/**
 * Drawn about its own origin, so a turn of −1 mirrors it in place. It sets no colour and takes the
 * stroke of the group around it.
 */
const laurel = (x, turn) =>
  `<g transform="translate(${x} 17.5) scale(${turn} 1)" fill="none" stroke-width="2" stroke-linecap="round"><path d="M0-9q-8 9 0 18M-4.500-3.500l-5-2M-5 1.500H-10M-3.500 6l-4.500 2.500"/></g>`

/**
 * The level is also the index into colours, so a new level needs a colour at the same place. The
 * laurels stand 63 to each side of the middle, 87.
 */
const title = (level, name) =>
  picture(
    174,
    35,
    `<g stroke="${colours[level]}">${laurel(24, 1)}${laurel(150, -1)}</g>${lettering(`LV${level} ${name}`, { x: 87, y: 17.5, size: 18, colour: colours[level], weight: 800 })}`,
  )

export const creators = {
  level0: title(0, '新人作者'),
  level1: title(1, '入门作者'),
  level2: title(2, '活跃作者'),
  level3: title(3, '优秀作者'),
  level4: title(4, '金牌作者'),
  /** Over a right that waits to be opened. */
  openable: picture(
    61,
    24,
    `<path d="M10 0h41a10 10 0 0 1 0 20H34l-3.500 4L27 20H10a10 10 0 0 1 0-20z" fill="${red}"/>${lettering('点我开通', { x: 30.5, y: 10, size: 11, colour: '#fff', weight: 600 })}`,
  ),
  ...squares(11, { rise: stroke('<path d="M12 20V5M5 11.500 12 4.500l7 7"/>', amber, 3.6) }),
}
