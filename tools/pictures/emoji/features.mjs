/*
 * Holds the parts from which emoji.mjs builds its faces: eyes, mouths and marks, each a ready
 * piece of SVG text. They are made once, when the module loads, and shared by the faces, so a
 * change to one part shows in each face that uses it. Single eyes are functions of their middle x,
 * and both turns them into a pair.
 */
import { brown } from '../hand/palette.mjs'
import { stroke } from '../hand/stroke.mjs'

// All on a face of the 24-unit grid, whose eyes stand at 8 and 16.

const line = (d, width = 1.7) => stroke(`<path d="${d}"/>`, brown, width)
/**
 * The second eye is a shifted copy, not a mirrored one, so gloss and rolled pupils lean the same
 * way in both.
 */
const both = draw => draw(8) + draw(16)

const dot = x => `<ellipse cx="${x}" cy="10" rx="1.35" ry="1.75" fill="${brown}"/>`
/**
 * An arch from x − 2 to x + 2 with its top at 10.8 − 2.3 = 8.5; for the left eye it runs from 6 to
 * 10. Only the start is absolute, so x moves the whole curve.
 */
const happy = x => line(`M${x - 2} 10.8c.5-1.7 1.2-2.3 2-2.3s1.5.6 2 2.3`)
/**
 * The same width as the happy eye, but bent downwards, from 9.8 to 11.5.
 */
const shut = x => line(`M${x - 2} 9.8c.5 1.2 1.2 1.7 2 1.7s1.5-.5 2-1.7`)
const wide = x => `<circle cx="${x}" cy="9.8" r="2.9" fill="#fff"/><circle cx="${x}" cy="9.8" r="1.3" fill="${brown}"/>`
const glossy = x =>
  `<ellipse cx="${x}" cy="10.2" rx="2.5" ry="2.9" fill="${brown}"/><circle cx="${x + 0.8}" cy="9" r="1" fill="#fff"/><circle cx="${x - 0.9}" cy="11.3" r=".6" fill="#fff"/>`
/**
 * The white is that of the wide eye; the pupil sits 1.7 higher, at 8.1 instead of 9.8.
 */
const rolled = x =>
  `<circle cx="${x}" cy="9.8" r="2.9" fill="#fff"/><circle cx="${x + 0.7}" cy="8.1" r="1.2" fill="${brown}"/>`
/**
 * The lid is a line, and below it hangs the lower half of a pupil, from 9.5 down to 11.
 */
const lidded = x => `${line(`M${x - 2.1} 9.2h4.2`)}<path d="M${x - 1.3} 9.5h2.6a1.3 1.5 0 0 1-2.6 0z" fill="${brown}"/>`
const crossed = x => line(`m${x - 1.7} 8.4 3.4 3.4M${x + 1.7} 8.4l-3.4 3.4`)
/**
 * Serves the adoring eyes and, moved and shrunk, the heart beside a kiss.
 */
const heartAt = x =>
  `<path d="M${x} 13c-2.2-1.4-3.4-2.6-3.4-4.2 0-1.2.9-2 1.9-2 .6 0 1.2.3 1.5.9.3-.6.9-.9 1.5-.9 1 0 1.9.8 1.9 2 0 1.6-1.2 2.8-3.4 4.2z" fill="#f0384b"/>`

/**
 * Wink, squeezed and shades are drawn whole, since their two sides differ, mirror each other or
 * are joined.
 */
export const eyes = {
  dots: both(dot),
  happy: both(happy),
  shut: both(shut),
  wide: both(wide),
  glossy: both(glossy),
  rolled: both(rolled),
  lidded: both(lidded),
  crossed: both(crossed),
  hearts: both(heartAt),
  wink: dot(8) + line('M14 10.2c1.2-.8 2.6-.8 4-.2'),
  squeezed: line('M6 8.2 9.6 10 6 11.8M18 8.2 14.4 10l3.6 1.8'),
  shades: `<path d="M3.2 8h17.6v1.4c-.2 2.6-1.6 4-3.7 4s-3.4-1.4-3.9-3.6h-2.4c-.5 2.2-1.8 3.6-3.9 3.6s-3.5-1.4-3.7-4z" fill="${brown}"/>`,
}

/**
 * The colour of a tongue, for the open mouth too; the mouth named tongue is a drawing.
 */
const tongue = '#ff6b6b'

/**
 * The mouths keep to the middle, x = 12, and lie below the eyes. Where a mouth has an inside, the
 * dark or white shape comes first and the tongue or the teeth's lines are laid over it.
 */
export const mouths = {
  smile: line('M7.8 14.8c1 1.7 2.5 2.5 4.2 2.5s3.2-.8 4.2-2.5'),
  small: line('M10.2 15.6c.5.6 1.1.9 1.8.9s1.3-.3 1.8-.9'),
  smirk: line('M9 16.2c2.6.6 5-.1 6.6-2.2'),
  flat: line('M8.8 16h6.4'),
  frown: line('M8.4 17.2c.9-1.5 2.1-2.2 3.6-2.2s2.7.7 3.6 2.2'),
  wavy: line('M7.8 16.4c.7-1.2 1.4-1.2 2.1-.6s1.4.6 2.1 0 1.4-.6 2.1 0 1.4.6 2.1-.6'),
  open: `<path d="M6.9 13.8h10.2c.1 3.4-2 5.6-5.1 5.6s-5.2-2.2-5.1-5.6z" fill="${brown}"/><path d="M8.9 18.2c.6-1.1 1.7-1.7 3.1-1.7s2.5.6 3.1 1.7c-.8.8-1.9 1.2-3.1 1.2s-2.3-.4-3.1-1.2z" fill="${tongue}"/>`,
  teeth: `<path d="M6.9 13.8h10.2c.1 3.2-2 5.2-5.1 5.2s-5.2-2-5.1-5.2z" fill="#fff" stroke="${brown}" stroke-width="1.3" stroke-linejoin="round"/>`,
  clenched: `<rect x="7.2" y="14" width="9.6" height="4" rx="2" fill="#fff" stroke="${brown}" stroke-width="1.3"/><path d="M10.4 14v4M13.6 14v4" stroke="${brown}" stroke-width="1"/>`,
  round: `<ellipse cx="12" cy="16.4" rx="1.9" ry="2.3" fill="${brown}"/>`,
  howl: `<path d="M7.8 18.6c0-2.6 1.7-4.4 4.2-4.4s4.2 1.8 4.2 4.4z" fill="${brown}" stroke="${brown}" stroke-linejoin="round"/>`,
  kiss: line('M11.4 13.8c1.8 0 2 1.5.4 1.7 1.8.2 1.6 1.9-.2 1.8'),
  tongue: `${line('M7.6 14.6c1.2 1.3 2.7 1.9 4.4 1.9s3.2-.6 4.4-1.9')}<path d="M11.2 16.4h4.2v1.7a2.1 2.1 0 0 1-4.2 0z" fill="${tongue}"/>`,
  zipped: line('M7.6 16h8.8') + line('M9 14.8v2.4M12 14.8v2.4M15 14.8v2.4', 1.2),
}

/**
 * The drop is drawn about 0,0 and moved after it is scaled, so size changes it without shifting
 * it. It reaches from −3.4 to 3 times the size: a tear of 1.2 at y = 13.2 runs from about 9.1 to
 * 16.8.
 */
const drop = (x, y, size) =>
  `<path d="M0-3.4C1.6-1.4 2.2-.3 2.2.8a2.2 2.2 0 0 1-4.4 0C-2.2-.3-1.6-1.4 0-3.4z" transform="translate(${x} ${y}) scale(${size})" fill="#3fa2ff"/>`

/**
 * These are laid over the finished face, and some stand in for brows: cross, worried and raised
 * sit above the eyes. The heart reuses the right eye's heart at 16, which lands at 16 × .95 + 3.6
 * = 18.8, by the cheek. The mask covers the mouth's place, so its face is given none.
 */
export const marks = {
  blush:
    '<g fill="#ff7a59" opacity=".55"><ellipse cx="5" cy="13.6" rx="2" ry="1.3"/><ellipse cx="19" cy="13.6" rx="2" ry="1.3"/></g>',
  sweat: drop(19.6, 6.6, 1.05),
  tear: drop(7.6, 15.6, 0.95),
  tears: drop(3.4, 13.2, 1.2) + drop(20.6, 13.2, 1.2),
  streams: '<path d="M6.2 12h3.6v9.3A11 11 0 0 1 6.2 19.6zM14.2 12h3.6v7.6a11 11 0 0 1-3.6 1.7z" fill="#3fa2ff"/>',
  cross: line('M5.6 6.6 9.6 8.2M18.4 6.6 14.4 8.2'),
  worried: line('M5.6 7.6C7 7.4 8.2 6.8 9.2 5.8M18.4 7.6c-1.4-.2-2.6-.8-3.6-1.8', 1.4),
  raised: line('M6 6.8c1.1-1 2.6-1.2 4-.6M14 7.4h4', 1.4),
  asleep: stroke('<path d="M17.6 2h4.4l-4.4 4.6h4.4"/>', '#3f7cff', 1.7),
  asked: stroke('<path d="M17.8 3.6a2.3 2.3 0 1 1 3.4 2c-.7.4-1.1.9-1.1 1.6M20.1 9.8v.01"/>', '#3f7cff', 1.8),
  silent: `<g fill="${brown}"><circle cx="8" cy="5" r=".9"/><circle cx="12" cy="5" r=".9"/><circle cx="16" cy="5" r=".9"/></g>`,
  heart: `<g transform="translate(3.6 7.4) scale(.95)">${heartAt(16)}</g>`,
  band: '<path d="M1.8 7.6C4.4 5.6 8 4.6 12 4.6s7.6 1 10.2 3l-1.4-2.8C18.6 2.4 15.6 1 12 1S5.4 2.4 3.2 4.8z" fill="#f0384b"/><circle cx="12" cy="3" r="1.1" fill="#fff"/>',
  mask: '<path d="M4.6 13.6 8 12.4c2.6-.8 5.4-.8 8 0l3.4 1.2c0 4.2-3 7.6-7.4 7.6s-7.4-3.4-7.4-7.6z" fill="#fff"/><path d="M1.4 11.6l3.4 2.2M22.6 11.6l-3.4 2.2" stroke="#fff" stroke-width="1.2"/><path d="M8.6 15.6h6.8M9 18h6" stroke="#c3d3fb" stroke-width="1.2" stroke-linecap="round"/>',
  cold: '<path d="M1.4 9.6A11 11 0 0 1 22.6 9.6C19 7.4 5 7.4 1.4 9.6z" fill="#8fb0ff"/>',
}
