/*
 * Makes the cards, the highlighted entry and the speech bubble for exposure. The eye, with or
 * without rays, is the sign they share; the bubble carries words alone.
 */
import { lettering } from './hand/lettering.mjs'
import { gold } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'

const eye =
  '<path d="M2.5 12S6 5.5 12 5.5 21.5 12 21.5 12 18 18.5 12 18.5 2.5 12 2.5 12z"/><circle cx="12" cy="12" r="3"/>'
/**
 * These lie between 2 and 6, above the middle of the eye, so both strings can be joined without a
 * shift.
 */
const rays = '<path d="M12 2v2.6M5 4l1.5 2M19 4l-1.5 2"/>'

/**
 * The sign is centred: 16 + 24 + 16 is 56 and 8 + 24 + 8 is 40.
 */
const card = (light, dark, colour, sign) =>
  picture(
    56,
    40,
    `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs><rect width="56" height="40" rx="6" fill="url(#g)"/><circle cx="48" cy="6" r="16" fill="#fff" opacity=".12"/><circle cx="6" cy="40" r="14" fill="#fff" opacity=".1"/>${place(stroke(sign, colour, 1.8), 24, 16, 8)}`,
  )

/**
 * The white rectangle under the faint blue one keeps the ground behind from showing through the
 * tint.
 */
const entry = `<rect x="3" y="3" width="114" height="88" rx="14" fill="#fff"/><rect x="3" y="3" width="114" height="88" rx="14" fill="#0052ff" opacity=".08"/>${place(stroke(eye + rays, '#0052ff', 1.8), 40, 40, 14)}${lettering('去曝光', { x: 60, y: 70, size: 14, colour: '#0052ff' })}`

/**
 * The pointer's base is at 18 and the body starts at 17; this overlap of 1 prevents a seam between
 * them.
 */
const bubble = `<path d="M196 2l12 16h-24z" fill="#fff"/><rect x="2" y="17" width="239" height="119" rx="14" fill="#fff"/>${lettering('你有一张曝光卡', { x: 121, y: 52, size: 18, colour: '#15161f' })}${lettering('用掉它，主页会被更多', { x: 121, y: 84, size: 14, colour: '#5c6068', weight: 400 })}${lettering('同行和招聘方看到', { x: 121, y: 106, size: 14, colour: '#5c6068', weight: 400 })}`

/** Drawn into `profile/exposure`. */
export const profileExposure = {
  superCard: card('#3a3f5c', '#1d2033', gold, eye + rays),
  specialCard: card('#5f95ff', '#1f57e0', '#fff', eye),
  highlight: picture(120, 94, entry),
  bubble: picture(243, 138, bubble),
}
