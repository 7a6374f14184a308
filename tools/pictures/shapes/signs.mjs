// Strokes of the 24-unit grid that stand in several pictures.

export const back = '<path d="M15 4.5 7.5 12l7.5 7.5"/>'
export const cross = '<path d="m5.4 5.4 13.2 13.2M18.6 5.4 5.4 18.6"/>'
export const plus = '<path d="M12 4.4v15.2M4.4 12h15.2"/>'
export const tick = '<path d="m4.2 12.6 5.2 5.2L19.8 6.8"/>'
/**
 * The dot is a line .01 long, which shows as a dot only where the stroke has round caps.
 */
export const info = '<path d="M12 11v5.6M12 7.4v.01"/>'
/**
 * Reaches from 3.2 to 20.8, which leaves space for the line's thickness inside the grid.
 */
export const ring = '<circle cx="12" cy="12" r="8.8"/>'
/**
 * The second half is the first turned by 180 degrees around 12, 12: 10.2, 13.8 becomes 13.8, 10.2.
 * Change both halves together.
 */
export const link =
  '<path d="M10.2 13.8a4 4 0 0 1 0-5.66l2.9-2.9a4 4 0 0 1 5.66 5.66l-1.3 1.3"/><path d="M13.8 10.2a4 4 0 0 1 0 5.66l-2.9 2.9a4 4 0 0 1-5.66-5.66l1.3-1.3"/>'
/**
 * Both arcs and both corners mirror each other through 12, 12, as 4.2, 4.2 and 19.8, 19.8 show.
 */
export const refresh =
  '<path d="M19.6 9.6A8 8 0 0 0 4.7 8.6M4.4 14.4a8 8 0 0 0 14.9 1M4.2 4.2v4.6h4.6M19.8 19.8v-4.6h-4.6"/>'
/**
 * The shackle starts and ends at 10.4, the top edge of the body, so the two must move together.
 */
export const lock =
  '<rect x="4.6" y="10.4" width="14.8" height="10" rx="2.4"/><path d="M8 10.4V7.6a4 4 0 0 1 8 0v2.8M12 14.4v2"/>'
/**
 * The three windows are lines of .01, 3.6 apart, and need round caps to be seen.
 */
export const building =
  '<path d="M4.6 20V6.2c0-1 .8-1.8 1.8-1.8h5.8c1 0 1.8.8 1.8 1.8V20M14 10.6h3.6c1 0 1.8.8 1.8 1.8V20M2.6 20h18.8M9.3 8.6v.01M9.3 12.2v.01M9.3 15.8v.01"/>'
export const camera =
  '<path d="M8.4 6.4 9.6 4.6h4.8l1.2 1.8h2.8c1.2 0 2.2 1 2.2 2.2v8.2c0 1.2-1 2.2-2.2 2.2H5.6c-1.2 0-2.2-1-2.2-2.2V8.6c0-1.2 1-2.2 2.2-2.2z"/><circle cx="12" cy="12.6" r="3.2"/>'
/**
 * A closed outline, since it is filled in some pictures and stroked in others.
 */
export const comment =
  '<path d="M12 4c4.8 0 8.6 3.3 8.6 7.4s-3.8 7.4-8.6 7.4c-1 0-2-.15-2.9-.42L5.2 20.2l.7-3.6c-1.6-1.33-2.5-3.15-2.5-5.2C3.4 7.3 7.2 4 12 4z"/>'
export const share = '<path d="M13.4 5v3.8C7.4 9.2 4.2 12.8 3.6 18.6c2.4-3.1 5.3-4.5 9.8-4.5V18l7.2-6.5z"/>'

// To be filled.

export const crown = '<path d="M4.6 8.2 8.6 11 12 5.6 15.4 11l4-2.8-1.6 9.2H6.2z"/>'
/**
 * Serves as an outline too, for which the closing z joins the last point to the first.
 */
export const star = '<path d="m12 3.8 2.5 5.2 5.7.8-4.1 4 1 5.7-5.1-2.7-5.1 2.7 1-5.7-4.1-4 5.7-.8z"/>'
/**
 * Mirrored around 12, with its sides at 3.4 and 20.6.
 */
export const heart =
  '<path d="M12 20.2C6.4 16.4 3.4 13 3.4 9.2c0-2.7 2-4.7 4.5-4.7 1.6 0 3.1.9 4.1 2.3 1-1.4 2.5-2.3 4.1-2.3 2.5 0 4.5 2 4.5 4.7 0 3.8-3 7.2-8.6 11z"/>'
export const flame =
  '<path d="M12.6 3c.5 3.2 5.9 5.6 5.9 11 0 3.9-2.9 6.8-6.5 6.8S5.5 18 5.5 14.2c0-2.5 1.3-4.2 2.6-5.6.3 1.5.9 2.4 1.9 2.9C9.7 8.4 10.4 5 12.6 3z"/>'
