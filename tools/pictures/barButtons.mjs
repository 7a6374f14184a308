import { ink } from './hand/palette.mjs'
import { place, squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { back, cross, info, ring, share, star } from './shapes/signs.mjs'

const sign = (shapes, colour = ink) => place(stroke(shapes, colour, 1.9), 14, 5)

export const barButtons = {
  // They fill the round buttons of a title bar.
  ...squares(36, {
    back: place(stroke(back, ink, 1.9), 14, 4.6, 5),
    close: place(stroke(cross, ink, 2.2), 12, 6),
    friends: sign(
      '<circle cx="9.4" cy="8" r="3.6"/><path d="M3 19.4c.3-3.6 3-5.8 6.4-5.8s6.1 2.2 6.4 5.8M15.6 4.8a3.6 3.6 0 0 1 0 6.4M18 14.2c1.8.8 2.9 2.6 3 5.2"/>',
    ),
    // Masks, which take the bar's ink.
    collect: place(stroke(star, ink, 2), 14.4, 4.8),
    collected: place(solid(star), 14.4, 4.8),
    share: place(stroke(share, ink, 2), 14.4, 4.8),
    infoDark: sign(ring + info),
    // It lies on a picture of any colour.
    infoLight: `<circle cx="12" cy="12" r="9.4" fill="${ink}" opacity=".3"/>${sign(ring + info, '#fff')}`,
  }),
}
