import { greys, ink } from './hand/palette.mjs'
import { picture, squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import * as signs from './shapes/signs.mjs'
import { solidThumb, thumb } from './shapes/thumb.mjs'

/** One weight for all of them: they stand side by side, and some are shown at 12 units. */
const line = shapes => stroke(shapes, ink, 2)

/** Masks of one colour on a clear ground, which a tint recolours. */
export const icons = {
  ...squares(24, {
    addFriend: line(
      '<circle cx="9.6" cy="7.8" r="3.9"/><path d="M2.6 20c.3-3.9 3.2-6.5 7-6.5 1.3 0 2.5.3 3.5.85M18.2 13.4v7.2M14.6 17h7.2"/>',
    ),
    at: line(
      '<circle cx="12" cy="12" r="3.7"/><path d="M15.7 8.3v5c0 1.5 1 2.5 2.4 2.5 1.6 0 2.5-1.5 2.5-3.8A8.6 8.6 0 1 0 17 19"/>',
    ),
    back: line(signs.back),
    bars: line('<path d="M4 6h16M4 12h16M4 18h16"/>'),
    bell: line(
      '<path d="M12 3.4a6 6 0 0 0-6 6v4.2l-1.8 3.6h15.6L18 13.6V9.4a6 6 0 0 0-6-6zM9.8 20.4c.5.5 1.3.8 2.2.8s1.7-.3 2.2-.8"/>',
    ),
    bin: line(
      '<path d="M3.8 6.6h16.4M9 6.4V5c0-.9.7-1.6 1.6-1.6h2.8c.9 0 1.6.7 1.6 1.6v1.4M5.8 6.8l.8 11.8c.07 1.1 1 2 2.1 2h6.6c1.1 0 2-.9 2.1-2l.8-11.8M10 11v5.2M14 11v5.2"/>',
    ),
    building: stroke(signs.building, greys[2], 2),
    chats: line(signs.chats),
    clock: line(`${signs.ring}<path d="M12 7.2V12l3.2 2.1"/>`),
    close: line(signs.cross),
    comment: line(signs.comment),
    copy: line(
      '<rect x="8.6" y="8.6" width="11.8" height="11.8" rx="2.4"/><path d="M15.4 5.4V5.2c0-.9-.7-1.6-1.6-1.6H5.2c-.9 0-1.6.7-1.6 1.6v8.6c0 .9.7 1.6 1.6 1.6h.2"/>',
    ),
    crown: line('<path d="m3.4 7.2 4.6 3.9L12 4.6l4 6.5 4.6-3.9-1.9 11.6H5.3z"/>'),
    down: line('<path d="m4.6 8.2 7.4 7.6 7.4-7.6"/>'),
    entry: solid('<path d="M9 6.2 16.6 12 9 17.8z"/>', ink, 2.4),
    erase: line(
      '<path d="M8.8 5.4h9.8c1.2 0 2.2 1 2.2 2.2v8.8c0 1.2-1 2.2-2.2 2.2H8.8L2.8 12zM11.4 9.4l5.2 5.2M16.6 9.4l-5.2 5.2"/>',
    ),
    exchange: line('<path d="M20 9H4l4.8-4.8M4 15h16l-4.8 4.8"/>'),
    face: line(`${signs.ring}<path d="M8 13.8c.8 1.7 2.2 2.6 4 2.6s3.2-.9 4-2.6M9.2 9.4v.4M14.8 9.4v.4"/>`),
    help: line(`${signs.ring}<path d="M9.4 9.8a2.6 2.6 0 1 1 3.9 2.3c-.8.45-1.3.95-1.3 1.8M12 16.9v.01"/>`),
    info: line(signs.ring + signs.info),
    keys: line(
      '<rect x="2.8" y="5.6" width="18.4" height="12.8" rx="2.6"/><path d="M6.8 9.8v.01M10.3 9.8v.01M13.8 9.8v.01M17.2 9.8v.01M8.6 14.4h6.8"/>',
    ),
    like: line(thumb),
    liked: `<g fill="${ink}">${solidThumb}</g>`,
    link: line(signs.link),
    lock: line(signs.lock),
    more: `<g fill="${ink}"><circle cx="4.4" cy="12" r="1.9"/><circle cx="12" cy="12" r="2.7"/><circle cx="19.6" cy="12" r="1.9"/></g>`,
    photo: line(
      '<rect x="3.2" y="4.4" width="17.6" height="15.2" rx="2.8"/><path d="m3.6 16.4 4.6-4.3 3.6 3.2 3.4-3 5.2 4.6M8.6 8.9v.01"/>',
    ),
    plus: line(signs.plus),
    refresh: line(signs.refresh),
    right: line('<path d="M8.2 4.6 15.8 12l-7.6 7.4"/>'),
    search: line('<circle cx="10.8" cy="10.8" r="6.8"/><path d="m15.8 15.8 4.6 4.6"/>'),
    share: line(signs.share),
    tick: line(signs.tick),
    tickBox: `<mask id="v"><rect width="24" height="24" fill="#fff"/>${stroke('<path d="m7.4 11.6 3.6 3.8 5.8-6.6"/>', '#000', 2.4)}</mask><rect x="2.8" y="2.8" width="18.4" height="18.4" rx="5" fill="${ink}" mask="url(#v)"/>`,
  }),
  // The default icon is the largest.
  loading: squares(32, { loading: line('<path d="M12 3.2A8.8 8.8 0 1 1 3.2 12"/>') }).loading,
  pointer: picture(12, 7, `<path d="M0 7 5 1.2a1.32 1.32 0 0 1 2 0L12 7z" fill="${ink}"/>`),
}
