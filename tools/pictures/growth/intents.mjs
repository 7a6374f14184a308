/*
 * Draws five tiles for what somebody is here for, and a wide picture with a cap and clouds for
 * students. A tile takes two colours and a sign on the 24-unit grid. The students' ground fades to
 * the same blue at no opacity, so whatever lies behind the picture shows through at its lower end.
 */
import { picture, place } from '../hand/picture.mjs'
import { stroke } from '../hand/stroke.mjs'

/**
 * A sign 26 wide at 9 is centred, as 9 + 26 + 9 = 44. Its lines come out about 1.95 units thick,
 * because they are scaled too.
 */
const tile = (light, dark, sign) =>
  picture(
    44,
    44,
    `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs><rect width="44" height="44" rx="12" fill="url(#g)"/>${place(stroke(sign, '#fff', 1.8), 26, 9)}`,
  )

/**
 * `x` and `y` are not scaled, but the path's own offset is: at size 1.3 its start, 4, 20, lies 5.2
 * and 26 from them.
 */
const cloud = (x, y, size) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M4 20a8 8 0 0 1 2-15.700A11 11 0 0 1 27 7a7 7 0 0 1 1 13z" fill="#fff" opacity=".55"/>`
/**
 * The order gives it depth: the board covers the upper rim of the body, and a darker half over the
 * board makes the fold.
 */
const cap = `<g transform="translate(250 62) scale(.85)"><path d="M22 46v24c0 14 64 14 64 0V46" fill="#1f4fd1"/><path d="M54 10 112 36 54 62-4 36z" fill="#2f66f0"/><path d="M54 10 112 36 54 62z" fill="#1f57e0"/><path d="M98 42v30" stroke="#edcd9f" stroke-width="4" stroke-linecap="round"/><circle cx="98" cy="78" r="6" fill="#edcd9f"/></g>`

/** Drawn into `growth/intent`. */
export const intents = {
  job: tile(
    '#6f9eff',
    '#2a62ee',
    '<rect x="3" y="7.500" width="18" height="12" rx="2.500"/><path d="M8.500 7.500V5h7v2.500M3 13h18M12 12v2"/>',
  ),
  people: tile(
    '#58cfae',
    '#1f9d7c',
    '<circle cx="9" cy="8.500" r="3.500"/><path d="M2.500 19.500c0-7.500 13-7.500 13 0M15 5.300a3.500 3.500 0 0 1 0 6.400M18 14.500c2.200.8 3.500 2.500 3.500 5"/>',
  ),
  hr: tile(
    '#ffb45c',
    '#ee7f22',
    '<circle cx="10" cy="8" r="3.800"/><path d="M3 20c0-8 10-8.500 13-4.500M18.500 14v6M15.500 17h6"/>',
  ),
  community: tile('#ff8a76', '#e5483b', '<path d="M4 5h16v11h-8l-5 4v-4H4z"/><path d="M8.500 9h7M8.500 12h4"/>'),
  company: tile(
    '#a18cff',
    '#6a4fe0',
    '<path d="M3.500 12C5 7 8 5.500 12 5.500S19 7 20.500 12C19 17 16 18.500 14.500 17c-1.500-1.600-3.500-1.600-5 0-1.500 1.500-4.500 0-6-5z"/><path d="M7.500 11.500h2.500M14 11.500h2.500"/>',
  ),
  students: picture(
    375,
    180,
    `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#bcd2ff"/><stop offset="1" stop-color="#bcd2ff" stop-opacity="0"/></linearGradient></defs><rect width="375" height="180" fill="url(#g)"/>${cloud(196, 92, 1.3)}${cloud(318, 122, 1)}${cap}`,
  ),
}
