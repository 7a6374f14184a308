import { blue, greys } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'
import { comment } from './shapes/signs.mjs'

const rings = '<circle cx="8.8" cy="12" r="5.6"/><circle cx="15.2" cy="12" r="5.6"/>'

/** What some posts offer: a chat with the author, working together. */
export const feedSigns = {
  chat: picture(16, 16, place(stroke(`${comment}<path d="M8.6 12.4c1.8 2 5 2 6.8 0"/>`, greys[3], 2), 16)),
  cooperation: picture(36, 36, place(stroke(rings, blue, 1.8), 20, 8)),
}
