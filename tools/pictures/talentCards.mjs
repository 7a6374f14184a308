/*
 * Makes two sets of pictures: small signs of one size, and a wide banner with text. The signs pass
 * through line or solid and then together through squares, while the banner is put together by
 * hand for picture. In the banner the gradient's id has to match the url that fills the rectangle,
 * and the building and the lettering follow the rectangle because it would cover them.
 */
import { lettering } from './hand/lettering.mjs'
import { blue, ink } from './hand/palette.mjs'
import { picture, place, squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { building, star } from './shapes/signs.mjs'

/**
 * Outlined and filled ribbons share this path, so they keep the same outline when one takes the
 * other's place.
 */
const ribbon = '<path d="M6.4 4h11.2v16L12 15.8 6.4 20z"/>'
/**
 * Fixes colour and width, so the outlined signs look alike.
 */
const line = shapes => stroke(shapes, ink, 2)

/** Masks on the cards of talents: the talent bank, and what is known of somebody. */
export const talentCards = squares(16, {
  collect: line(star),
  collected: solid(star),
  // Before the newer look.
  ribbon: line(ribbon),
  ribboned: solid(ribbon),
  work: line(
    '<rect x="3" y="7.4" width="18" height="12.6" rx="2.4"/><path d="M8.6 7.2V5.6c0-.9.7-1.6 1.6-1.6h3.6c.9 0 1.6.7 1.6 1.6v1.6M3.2 12.8h17.6"/>',
  ),
  degree: line('<path d="M12 4.6 2.6 9.2 12 13.8l9.4-4.6zM6.4 11.4v5.2c1.6 1.6 3.4 2.4 5.6 2.4s4-.8 5.6-2.4v-5.2"/>'),
  age: line(
    '<rect x="3.6" y="5.2" width="16.8" height="15" rx="2.6"/><path d="M3.8 10h16.4M8.2 3.4v3.4M15.8 3.4v3.4M12 13.2v3.6"/>',
  ),
  status: line('<path d="M13.2 3.4 5.6 13.4h5.6l-.6 7.2 7.8-10.2h-5.8z"/>'),
})

/** What the talent bank offers to whose company has none. */
export const talentBank = {
  banner: picture(
    335,
    68,
    `<linearGradient id="ground"><stop stop-color="${blue}"/><stop offset="1" stop-color="#6A9BFF"/></linearGradient><rect width="335" height="68" rx="12" fill="url(#ground)"/><g opacity=".28">${place(stroke(building, '#fff', 1.6), 64, 262, 6)}</g>${lettering('开通企业会员', { x: 70, y: 30, size: 16, colour: '#fff', weight: 700 })}${lettering('和同事共用企业人才库', { x: 82, y: 52, size: 12, colour: '#fff', weight: 400 })}`,
  ),
}
