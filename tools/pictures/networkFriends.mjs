import { amber } from './hand/palette.mjs'
import { squares } from './hand/picture.mjs'
import { solid } from './hand/stroke.mjs'
import { comment, crown, flame, heart, star } from './shapes/signs.mjs'

/** Above friends whom many want to know, on light ground and on dark. */
const light = shapes => `<g opacity=".6">${solid(shapes, amber)}</g>`

export const networkFriends = squares(20, {
  comment: light(comment),
  crown: light(crown),
  flame: light(flame),
  heart: light(heart),
  star: light(star),
})
