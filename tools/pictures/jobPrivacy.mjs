/*
 * Draws the illustrations for a page on a job seeker's privacy: a guarded phone, two round
 * portraits, three job cards and two grounds. Small shapes are made on a grid of 24 units and
 * scaled by place, while cards and phone are drawn directly in the units of their pictures. Later
 * shapes cover earlier ones, so the shield comes after the phone it overlaps.
 */
import { amber, blue, green, greys } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { bust } from './shapes/bust.mjs'
import { disc } from './shapes/frames.mjs'
import { tick } from './shapes/signs.mjs'

const shield = '<path d="M12 2.8 19.6 5.6v5.8c0 4.9-3.2 8.4-7.6 10-4.4-1.6-7.6-5.1-7.6-10V5.6z"/>'
/**
 * The tick is placed inside the shield's own grid first, where 7 plus half of 10 puts it in the
 * middle at 12. The outer place then scales both together, so they stay aligned at 120 as at 72.
 */
const guarded = (colour, size, x, y) =>
  place(`${solid(shield, colour, 1)}${place(stroke(tick, '#fff', 3.2), 10, 7, 6.8)}`, size, x, y)

/**
 * The radius is half the height, which keeps the ends fully round at whatever height is given.
 */
const bar = (x, y, width, height = 8, fill = greys[0]) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${fill}"/>`

/** A job as a card: its sign, a few lines, and a button. */
function jobCard(width, height, colour, shade) {
  // Each line is 24 shorter than the one above, like the ragged end of a paragraph: a card 183
  // wide gets 143, 119 and 95.
  const lines = [84, 100, 116].map((y, index) => bar(20, y, width - 40 - index * 24)).join('')
  // The button hangs from the lower edge, at y 161 on a card 213 high and 195 on one of 247. The
  // text lines are fixed and end at 124, so a height of 176 or less would push the button against
  // them.
  return picture(
    width,
    height,
    `<rect x="1" y="1" width="${width - 2}" height="${height - 2}" rx="16" fill="${shade}" stroke="${greys[1]}" stroke-width="1.5"/><rect x="20" y="22" width="40" height="40" rx="10" fill="${colour}"/>${bar(72, 28, width - 112, 10, greys[1])}${bar(72, 48, width - 136)}${lines}<rect x="20" y="${height - 52}" width="${width - 40}" height="32" rx="16" fill="${colour}" opacity=".9"/>`,
  )
}

/**
 * Everything inside centres on x 97, the middle of the case (52 + 90 / 2). The four dots stand at
 * 76, 90, 104 and 118, so another count needs another start.
 */
const phone = `<rect x="52" y="18" width="90" height="158" rx="18" fill="#fff" stroke="${greys[1]}" stroke-width="3"/>${bar(84, 28, 26, 5, greys[1])}<circle cx="97" cy="72" r="20" fill="${greys[0]}"/>${place(bust(greys[2]), 30, 82, 60)}${bar(70, 104, 54, 9, greys[1])}${[0, 1, 2, 3].map(dot => `<circle cx="${76 + dot * 14}" cy="128" r="4" fill="${greys[2]}"/>`).join('')}`

const robot = `${disc('#dbe6ff')}<rect x="5.5" y="8" width="13" height="9.5" rx="3.4" fill="${blue}"/><circle cx="9.4" cy="12.6" r="1.4" fill="#fff"/><circle cx="14.6" cy="12.6" r="1.4" fill="#fff"/>${stroke('<path d="M12 8V5.4"/>', blue, 1.4)}<circle cx="12" cy="4.8" r="1.3" fill="${amber}"/>`
/**
 * The clip cuts the bust to a circle, so its shoulders do not stick out past the disc.
 */
const recruiter = `<clipPath id="round"><circle cx="12" cy="12" r="12"/></clipPath><g clip-path="url(#round)">${disc('#ffe9cc')}${bust(amber)}</g>`
/**
 * Fades to the same colour at no opacity, so the page behind shows through at the lower edge.
 */
const ground = colour =>
  picture(
    375,
    320,
    `<linearGradient id="fade" x2="0" y2="1"><stop stop-color="${colour}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></linearGradient><path d="M0 0h375v320H0z" fill="url(#fade)"/>`,
  )

/** How a seeker stays unseen: the phone behind a number of the network's, and what recruiters see in its place. */
export const jobPrivacy = {
  shield: picture(120, 120, guarded(green, 120, 0, 0)),
  phone: picture(
    194,
    194,
    `<circle cx="97" cy="97" r="94" fill="${blue}" opacity=".12"/>${phone}${guarded(blue, 72, 108, 108)}`,
  ),
  robot: picture(48, 48, place(robot, 48)),
  recruiter: picture(48, 48, place(recruiter, 48)),
  ground: ground('#cfe0ff'),
  darkGround: ground('#1a2540'),
  cardLeft: jobCard(183, 213, green, '#f4fbf8'),
  cardRight: jobCard(183, 213, amber, '#fff9f1'),
  cardFront: jobCard(211, 247, blue, '#ffffff'),
}
