import { greys } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { flame, star } from './shapes/signs.mjs'

const goldTag = '#AD6500'
const urgentTag = '#ED7428'
const chevron = x => `<path d="m${x} 2.2 2.8 2.8-2.8 2.8"/>`

const office =
  '<path d="M4.5 20V5.5c0-.8.7-1.5 1.5-1.5h7c.8 0 1.5.7 1.5 1.5V20M14.5 10H18c.8 0 1.5.7 1.5 1.5V20M2.8 20h18.4M8 8.2h3M8 12h3M8 15.8h3"/>'

/** In the place of a company's sign. On the tags of jobs that stand out: a sign, and a small title beside it. On the button of a job: what it does. */
export const jobCards = {
  default: picture(
    36,
    36,
    `<rect width="36" height="36" fill="${greys[0]}"/>${place(stroke(office, greys[2], 1.8), 20, 8)}`,
  ),
  gold: picture(18, 18, place(solid(star, goldTag), 18)),
  goldTitle: picture(20, 10, [0, 5.5, 11].map(x => place(solid(star, goldTag, 1), 9, x, 0.5)).join('')),
  urgent: picture(18, 18, place(solid(flame, urgentTag, 1), 18)),
  interested: picture(16, 16, place(stroke(star, '#fff', 2), 16)),
  progress: picture(
    16,
    16,
    place(stroke('<circle cx="12" cy="12" r="8.5"/><path d="M12 7.5V12l3 2"/>', greys[3], 2), 16),
  ),
  urgentTitle: picture(20, 10, stroke([3, 8, 13].map(chevron).join(''), urgentTag, 1.8)),
}
