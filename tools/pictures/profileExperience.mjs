import { place, squares } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'

const briefcase =
  '<rect x="3" y="7.4" width="18" height="12.6" rx="2.4"/><path d="M8.6 7.2V5.6c0-.9.7-1.6 1.6-1.6h3.6c.9 0 1.6.7 1.6 1.6v1.6M3.2 12.4h17.6M12 11v2.8"/>'
const cap =
  '<path d="M12 4.6 1.8 9.6 12 14.6l10.2-5z"/><path d="M6 11.8v4.8c1.6 1.7 3.6 2.6 6 2.6s4.4-.9 6-2.6v-4.8M21 10.4v5.4"/>'

/** Seen on light and on dark cards. */
const tile = (shapes, colour) =>
  `<rect width="24" height="24" rx="5" fill="${colour}" opacity=".14"/>${place(stroke(shapes, colour, 1.8), 13, 5.5)}`

/** In the place of a company's or a school's own sign. */
export const profileExperience = squares(44, { work: tile(briefcase, '#4d84ff'), school: tile(cap, '#22a878') })
