/*
 * Composes the small badges from shared discs, signs and lettering, each as a picture of its own.
 * Square ones are laid out on a field of 24 units whatever their final size, while the others
 * state their width and height and use those as units. The groups are spread into `badges`, where
 * a name used twice would keep only the later picture; `inlineBadges` is exported apart.
 */
import { lettering } from './hand/lettering.mjs'
import { amber, blue, brown, gold, green, greys, off, red } from './hand/palette.mjs'
import { picture, place, squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { disc, rimmed } from './shapes/frames.mjs'
import { camera, cross, lock, plus, star, tick } from './shapes/signs.mjs'
import { solidThumb, thumb } from './shapes/thumb.mjs'

/**
 * Centres a sign on the field of 24: size 12 leaves 6 units on each side, size 13 leaves 5.5.
 */
const within = (shapes, size) => place(shapes, size, (24 - size) / 2)
const exclamation = '<path d="M12 4.5v8.5M12 18.8v.01"/>'
const up = '<path d="M12 19.6V5M5.6 11 12 4.6 18.4 11"/>'

/**
 * The number stands at 11, left of the middle, to leave room for the degree sign at 16.8.
 */
const degree = (number, colour) =>
  rimmed(colour) +
  lettering(number, { x: 11, y: 12, size: 14, colour: '#fff', weight: 800 }) +
  '<circle cx="16.8" cy="8.4" r="1.4" fill="none" stroke="#fff" stroke-width="1.1"/>'

/**
 * The size given to `squares` is that of the whole badge, the one given to `within` counts in its
 * 24 units: a sign of 12 on a badge of 20 comes out 10 wide.
 */
const onPictures = {
  ...squares(14, { online: rimmed(green) }),
  ...squares(18, { goodRecommendation: rimmed(amber) + within(`<g fill="#fff">${solidThumb}</g>`, 13) }),
  ...squares(20, {
    addPhoto: rimmed() + within(stroke(plus, '#fff', 3), 12),
    changePhoto: rimmed() + within(stroke(camera, '#fff', 2.4), 14),
    degree1: degree('1', blue),
    degree2: degree('2', greys[3]),
  }),
  ...squares(24, { networkLock: rimmed(gold) + within(stroke(lock, brown, 2.4), 12.5) }),
}

const skyBlue = '#3474ff'
/**
 * The text is not measured, so the width must suit it: two characters of size 11 with 4 on either
 * side make 30, three make 41.
 */
const label = (text, width) =>
  picture(
    width,
    16,
    `<rect width="${width}" height="16" rx="4" fill="${skyBlue}" opacity=".14"/>${lettering(text, { x: width / 2, y: 8, size: 11, colour: skyBlue, weight: 600 })}`,
  )

/** As high as the text that they stand in. */
const labels = {
  follow: label('关注', 30),
  alumni: label('校友会', 41),
  title: squares(16, {
    title: `<rect x="2" y="2" width="20" height="20" rx="6" fill="${blue}"/>${stroke('<path d="M7.4 8.4h9.2M7.4 12.4h9.2M7.4 16.2h5"/>', '#fff', 2.2)}`,
  }).title,
}

/** Good where the app's files are out of reach. */
export const inlineBadges = {
  ...squares(16, {
    spinner: `<circle cx="12" cy="12" r="9.6" fill="none" stroke="${off}" stroke-width="2.4" opacity=".6"/>${stroke('<path d="M12 2.4a9.6 9.6 0 0 1 9.6 9.6"/>', '#8a8d9b', 2.4)}`,
  }),
  ...squares(32, {
    uploadFailed: disc(red) + within(stroke(cross, '#fff', 3), 11),
    uploading: disc(blue) + within(stroke(up, '#fff', 2.6), 14),
    uploaded: disc(green) + within(stroke(tick, '#fff', 3), 13),
  }),
  thumb: picture(17, 16, place(stroke(thumb, greys[2], 1.8), 16.5, 0.2, -0.2)),
}

const states = {
  ...squares(18, { stepDone: within(stroke(tick, blue, 3.4), 14) }),
  ...squares(42, { tip: disc(blue) + within(stroke(exclamation, '#fff', 3.2), 15) }),
}

// Three leaves on the left half of a wreath.
const leaf = (x, y, turn) =>
  `<path d="M0 0c2.3-1.5 2.3-4.3 0-6.4C-2.3-4.3-2.3-1.5 0 0z" transform="translate(${x} ${y}) rotate(${turn})"/>`
/**
 * Each leaf is drawn upwards from its foot, then turned there and moved to the stem. The turns go
 * from 8 to -56 degrees, so the lower a leaf sits, the further it leans to the left.
 */
const wing = colour =>
  picture(
    12,
    16,
    `<g fill="${colour}">${leaf(5.4, 6.4, 8)}${leaf(4.8, 10.4, -24)}${leaf(7, 13.8, -56)}</g><path d="M5.8 6.4C5 9.8 6.6 13 10 14.8" fill="none" stroke="${colour}" stroke-width="1.1" stroke-linecap="round"/>`,
  )

/**
 * In `rank` the star takes 4.5 to 16.5 across and 4 to 16 down, so its middle is level with the
 * lettering at 10.
 */
export const badges = {
  ...onPictures,
  ...labels,
  ...states,
  corner: picture(
    46,
    44,
    `<path d="M0 0h38a8 8 0 0 1 8 8v36z" fill="${gold}"/><path d="M0 0h9l37 35.4V44z" fill="${brown}" opacity=".12"/>${place(solid(star, brown, 1.4), 15, 26, 4)}`,
  ),
  rank: picture(
    47.5,
    20,
    `<path d="M4 0h40.4c1.3 0 2.2 1.2 1.9 2.4l-4 15.4c-.3 1.3-1.5 2.2-2.9 2.2H4a4 4 0 0 1-4-4V4a4 4 0 0 1 4-4z" fill="${amber}"/>${place(solid(star, '#fff', 1.4), 12, 4.5, 4)}${lettering('榜单', { x: 29, y: 10, size: 11.5, colour: '#fff', weight: 800 })}`,
  ),
  wing: wing(greys[2]),
  wingGold: wing('#b27424'),
}
