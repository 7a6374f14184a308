/*
 * Gives each thing a member shows or seeks a tile in its own colour, used in full for the sign and
 * faintly for the ground. The sign is 14 units wide from 5, which leaves 5 on the other side of
 * the 24.
 */
import { place, squares } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'

/** Seen on light and on dark cards. */
const tile = (shapes, colour) =>
  `<rect width="24" height="24" rx="5" fill="${colour}" opacity=".14"/>${place(stroke(shapes, colour, 1.8), 14, 5)}`

/**
 * The right shoulder stops at 13.6, 14.8. That leaves room for the lens of `talent`, whose circle
 * begins at 14, and for the plus of `customer`, which begins at 16.
 */
const person = '<circle cx="10" cy="8.2" r="3.8"/><path d="M3.4 20c.5-4 3.1-6.2 6.6-6.2 1.4 0 2.6.3 3.6 1"/>'

/** What a member shows on the profile, or looks for. */
export const profileShowcase = squares(40, {
  job: tile(
    '<rect x="3" y="7.4" width="18" height="12.6" rx="2.4"/><path d="M8.6 7.2V5.6c0-.9.7-1.6 1.6-1.6h3.6c.9 0 1.6.7 1.6 1.6v1.6M3.2 12.4h17.6M12 11v2.8"/>',
    '#e08a1e',
  ),
  cooperation: tile('<circle cx="8.8" cy="12" r="5.8"/><circle cx="15.2" cy="12" r="5.8"/>', '#4d84ff'),
  talent: tile(`${person}<circle cx="17" cy="16.4" r="3"/><path d="m19.2 18.6 2.2 2.2"/>`, '#22a878'),
  customer: tile(`${person}<path d="M16 13.6h5.4M18.7 10.9v5.4"/>`, '#e0605c'),
  resources: tile(
    '<path d="m12 3 8.6 4.6L12 12.2 3.4 7.6zM3.4 12 12 16.6l8.6-4.6M3.4 16.4 12 21l8.6-4.6"/>',
    '#8a6ee0',
  ),
  friendship: tile(
    '<path d="M12 20C6 15.8 3.4 12.6 3.4 9.2c0-2.6 2-4.6 4.4-4.6 1.7 0 3.3 1 4.2 2.6.9-1.6 2.5-2.6 4.2-2.6 2.4 0 4.4 2 4.4 4.6 0 3.4-2.6 6.6-8.6 10.8z"/>',
    '#e86a9a',
  ),
})
