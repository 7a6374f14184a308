import { picture, place } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { comment } from './shapes/signs.mjs'

const faint = (shapes, opacity) => `<g opacity="${opacity}">${shapes}</g>`

/** The head of the page on which people help one another. Signs of either colour can be read on its upper part. */
export const helpPage = {
  head: picture(
    375,
    280,
    `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#6c8dff"/><stop offset="1" stop-color="#3a5be6"/></linearGradient></defs>
    <rect width="375" height="280" fill="url(#sky)"/>
    ${faint(place(solid(comment, '#fff', 1), 190, 226, 44), 0.12)}
    ${faint(place(stroke(comment, '#fff', 1.2), 92, 196, 26), 0.25)}
    ${faint(place(solid(comment, '#fff', 1), 120, -44, 150), 0.08)}`,
  ),
}
