/*
 * Draws the signs for reaching somebody on the 24-unit grid, each through the same stroke so that
 * they match in colour and weight.
 */
import { ink } from './hand/palette.mjs'
import { squares } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'

/**
 * Since a tint replaces the colour, only the drawn shape counts.
 */
const line = shapes => stroke(shapes, ink, 2)
/**
 * Shared by `phone` and `noPhone`, which adds a small cross at the upper right, from 15, 4 to
 * 20.6, 9.6.
 */
const receiver =
  '<path d="M8.2 3.6 10 7.9a1.6 1.6 0 0 1-.4 1.8L8.2 11a12.6 12.6 0 0 0 4.8 4.8l1.3-1.4a1.6 1.6 0 0 1 1.8-.4l4.3 1.8c.6.25 1 .85.9 1.5-.4 2.2-2.2 3.5-4.3 3.3C9.6 19.9 4.1 14.4 3.4 7c-.2-2.1 1.1-3.9 3.3-4.3.65-.1 1.25.3 1.5.9z"/>'

/** The ways to reach somebody: masks of one colour, which a tint recolours. */
export const profileContact = squares(24, {
  phone: line(receiver),
  noPhone: line(`${receiver}<path d="m15 4 5.6 5.6M20.6 4 15 9.6"/>`),
  mail: line('<rect x="2.8" y="5" width="18.4" height="14" rx="2.6"/><path d="m3.6 7 8.4 6.2L20.4 7"/>'),
  book: line(
    '<rect x="4.8" y="3" width="15.6" height="18" rx="2.6"/><circle cx="12.6" cy="9.8" r="2.3"/><path d="M8.8 16.6c.4-2 1.9-3.1 3.8-3.1s3.4 1.1 3.8 3.1M2.8 8h3M2.8 12h3M2.8 16h3"/>',
  ),
})
