/*
 * Draws the grounds of four membership cards and the coins shown with them. A card takes a pair of
 * gradient colours and one sign colour, used very faintly for two circles and a crown.
 */
import { brown, gold } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { disc } from './shapes/frames.mjs'
import { crown } from './shapes/signs.mjs'

/** A membership's card. Its words are laid over the left side. */
const card = ([light, dark], sign) =>
  picture(
    343,
    168,
    `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs><rect width="343" height="168" fill="url(#g)"/><circle cx="316" cy="18" r="104" fill="${sign}" opacity=".07"/><circle cx="316" cy="18" r="66" fill="${sign}" opacity=".07"/><g fill="${sign}" opacity=".16">${place(crown, 132, 214, 18)}</g>`,
  )

const coin = `<g>${disc('#e3b273')}<circle cx="12" cy="12" r="9.4" fill="${gold}"/></g><g fill="${brown}">${place(crown, 15, 4.5)}</g>`

/**
 * In coins the right one is drawn first, so the left one lies over it; 8 + 18 gives the width of
 * 26.
 */
export const memberCentre = {
  cardGold: card(['#faeacb', '#e9c68e'], '#8a5a14'),
  cardNavy: card(['#3a4466', '#1b2033'], gold),
  cardTeal: card(['#33517a', '#172339'], gold),
  cardViolet: card(['#4a4f8f', '#24274a'], gold),
  coin: picture(18, 18, place(coin, 18, 0)),
  coins: picture(26, 18, place(coin, 18, 8, 0) + place(coin, 18, 0)),
}
