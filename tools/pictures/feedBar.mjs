import { greys } from './hand/palette.mjs'
import { squares } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'
import { comment } from './shapes/signs.mjs'

/** What an action bar offers beside likes, comments and sharing. */
export const feedBar = squares(16, {
  chat: stroke(`${comment}<path d="M8.6 12.4c1.8 2 5 2 6.8 0"/>`, greys[3], 2),
})
