/*
 * Builds the SVG strings for the buttons under posts and comments, all at once as the module
 * loads. Shapes on the 24-unit grid are coloured first, then `squares` wraps them into 16-unit
 * pictures, while likes by style and labelled buttons call `picture` with sizes of their own. The
 * exported object flattens these families into one map, so their names must not collide.
 */
import { omit } from 'es-toolkit'
import { lettering } from './hand/lettering.mjs'
import { amber, blue, greys, ink, red } from './hand/palette.mjs'
import { picture, place, squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { comment, flame, heart, share, star } from './shapes/signs.mjs'
import { solidThumb, thumb } from './shapes/thumb.mjs'

const line = (shapes, colour) => stroke(shapes, colour, 2)
const filled = (shapes, colour) => `<g fill="${colour}">${shapes}</g>`
/**
 * Turns about 12, 12, the middle of the grid, so the thumb stays within its cell; a turn about the
 * origin would move it out of view.
 */
const upsideDown = shapes => `<g transform="rotate(180 12 12)">${shapes}</g>`

/** The buttons under a post or a comment, in one colour. What was chosen is filled. */
const actionsIn = (colour, chosen) => ({
  cmt: line(comment, colour),
  share: line(share, colour),
  like: line(thumb, colour),
  actived_like: filled(solidThumb, chosen),
  unwill: line(upsideDown(thumb), colour),
  actived_unwill: filled(upsideDown(solidThumb), chosen),
})
/**
 * `named('black', { cmt })` gives the key `black_cmt`.
 */
const named = (prefix, drawings) =>
  Object.fromEntries(Object.entries(drawings).map(([name, shapes]) => [`${prefix}_${name}`, shapes]))

/** Likes that are a word, and those that are a sign: idle, then chosen. */
const likeWord = (text, width, colour) => ({
  like: picture(width, 13, lettering(text, { x: width / 2, y: 6.5, size: 12.6, colour: greys[3] })),
  actived_like: picture(width, 13, lettering(text, { x: width / 2, y: 6.5, size: 12.6, colour, weight: 800 })),
})
/**
 * Only the chosen picture takes `height`; its shapes stay 20 wide at the upper corner, so a larger
 * value just adds room below.
 */
const likeSign = (shape, chosen, height = 20) => ({
  like: picture(20, 20, place(line(shape, greys[3]), 20)),
  actived_like: picture(20, height, place(chosen, 20)),
})
/**
 * Sizes in thirds come out as whole pixels, since `picture` multiplies by three: 95 / 3 units
 * become 95 pixels.
 */
const likeStyles = {
  1: likeWord('抱抱', 32, amber),
  2: likeWord('加油', 95 / 3, red),
  3: likeWord('恭喜', 95 / 3, red),
  4: likeWord('好运', 92 / 3, amber),
  5: likeSign(heart, solid(heart, red)),
  6: likeSign(flame, solid(flame, amber)),
  7: likeSign(star, solid(star, amber)),
  8: likeSign(thumb, filled(solidThumb, blue), 61 / 3),
}

/** A button with its name on it: idle, then chosen. */
const button = (width, height, text, colour, size) => {
  const pill = (fill, letters) =>
    picture(
      width,
      height,
      `<rect width="${width}" height="${height}" rx="${height / 2}" fill="${fill}"/>${lettering(text, { x: width / 2, y: height / 2, size, colour: letters })}`,
    )
  return [pill(greys[0], greys[3]), pill(colour, '#fff')]
}
const [hot, activedHot] = button(79, 26, '上热榜', red, 13)
const [campaign, activedCampaign] = button(57, 22, '2025', amber, 12)
const [ai, activedAi] = button(230 / 3, 15, 'AI 点评', blue, 10)

/**
 * Style 5 yields `like5` and `liked5`. Grey goes without the thumb that points down.
 */
export const feedActions = {
  ...squares(16, {
    ...named('black', actionsIn(ink, blue)),
    ...named('white', actionsIn('#fff', '#fff')),
    ...named('grey', omit(actionsIn(greys[3], blue), ['unwill', 'actived_unwill'])),
  }),
  ...Object.fromEntries(
    Object.entries(likeStyles).flatMap(([style, { like, actived_like }]) => [
      [`like${style}`, like],
      [`liked${style}`, actived_like],
    ]),
  ),
  hot,
  activedHot,
  campaign,
  activedCampaign,
  ai,
  activedAi,
}
