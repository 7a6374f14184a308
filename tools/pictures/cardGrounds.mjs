/*
 * Draws the grounds of feed cards and the ornaments of the card of interests, as SVG text. Through
 * families.mjs, draw.mjs renders cardGrounds to PNG files, but puts interests into one JSON file
 * of data addresses, since it lists feed/interest as inline.
 */
import { blue, ink } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { comment, cross } from './shapes/signs.mjs'

/**
 * The curves are relative, from tip to tip: 12,3 to 21,12 to 12,21 to 3,12 and back.
 */
const spark =
  '<path d="M12 3c.9 5.400 3.600 8.100 9 9-5.400.9-8.100 3.600-9 9-.9-5.400-3.600-8.100-9-9 5.400-.9 8.100-3.600 9-9z"/>'
/**
 * Both sparks just fit the 18 by 18 picture: 0 + 14 across and 4 + 14 down for the large one leave
 * 4 at the top, and 11 + 7 brings the small one to the right edge.
 */
const smallSparks = picture(18, 18, place(solid(spark, blue, 0.8), 14, 0, 4) + place(solid(spark, blue, 0.8), 7, 11, 0))
/**
 * The opacity is on the group, so shapes that overlap inside it fade as one and show no darker
 * patch.
 */
const faint = shapes => `<g opacity=".1">${shapes}</g>`

/** What stands behind and in cards that gather posts and links. */
export const cardGrounds = {
  bullet: picture(
    12,
    12,
    `<circle cx="6" cy="6" r="5" fill="${blue}" opacity=".16"/><circle cx="6" cy="6" r="2.2" fill="${blue}"/>`,
  ),
  talkLeft: picture(84, 84, faint(place(solid(comment, blue, 1), 104, -34, 8))),
  talkRight: picture(108, 84, faint(place(stroke(comment, blue, 2.4), 112, 22, -26))),
  spark: smallSparks,
}

/** The card that asks for the member's interests carries its pictures. */
export const interests = {
  title: smallSparks,
  close: picture(14, 14, place(stroke(cross, ink, 2), 14, 0)),
  decoration: picture(
    96,
    72,
    faint(
      place(solid(spark, blue, 0.8), 72, 34, 12) +
        place(solid(spark, blue, 0.8), 34, 8, 30) +
        place(solid(spark, blue, 0.8), 20, 30, 4),
    ),
  ),
}
