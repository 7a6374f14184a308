/*
 * Holds bare shapes for tinted signs, without an svg element around them; whoever uses them must
 * add one.
 */
import { stroke } from './stroke.mjs'

/**
 * The liked form edits this text: replace moves the left edge from 7.6 to 8.6, leaving a gap
 * beside the cuff, which ends at 7. If the start or end of the path is rewritten, the replacements
 * silently match nothing.
 */
const thumb = 'M7.6 10.6 11 3.4c1.5 0 2.6 1.1 2.6 2.6v3.2h4.6c1.2 0 2.1 1.1 1.9 2.3l-1.1 7c-.2 1-1 1.7-2 1.7H7.6z'

/** Pictures of one colour on a clear ground, which a tint recolours. */
export const masks = {
  back: stroke('<path d="M15 4.5 7.5 12l7.5 7.5"/>'),
  like: stroke(`<path d="${thumb}"/><path d="M7.6 10.6H5.2c-.9 0-1.6.7-1.6 1.6v6.4c0 .9.7 1.6 1.6 1.6h2.4z"/>`),
  liked: `<path d="${thumb.replace('7.6 10.6', '8.6 10.6').replace('H7.6z', 'H8.6z')}"/><rect x="3.2" y="10" width="3.8" height="10.6" rx="1.2"/>`,
  comment: stroke(
    '<path d="M12 4c4.8 0 8.6 3.3 8.6 7.4s-3.8 7.4-8.6 7.4c-1 0-2-.15-2.9-.42L5.2 20.2l.7-3.6c-1.6-1.33-2.5-3.15-2.5-5.2C3.4 7.3 7.2 4 12 4z"/>',
  ),
  share: stroke('<path d="M13.4 5v3.8C7.4 9.2 4.2 12.8 3.6 18.6c2.4-3.1 5.3-4.5 9.8-4.5V18l7.2-6.5z"/>'),
}
