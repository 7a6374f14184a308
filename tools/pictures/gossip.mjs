import { lettering } from './hand/lettering.mjs'
import { amber, blue, greys, ink, off } from './hand/palette.mjs'
import { picture, squares } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'
import { birdParts, drawParts, openEye } from './shapes/bird.mjs'

/** A ballot falls into its box. */
const ballot =
  '<path d="M4.4 13.200h15.2v6.4H4.4zM7.600 13.200V4.400h8.800v8.800M9.800 8.600l1.600 1.600 2.900-3.200"/>'

const round = colour =>
  `<circle cx="12" cy="12" r="12" fill="${colour}"/><g transform="translate(4.8 4.8) scale(.6)">${stroke(ballot, '#fff')}</g>`

const bubble =
  '<path d="M5.600 3.400h12.800c1.200 0 2.200 1 2.200 2.200v9c0 1.200-1 2.200-2.200 2.200h-6.200l-4.400 3.800v-3.800H5.600c-1.200 0-2.200-1-2.200-2.200v-9c0-1.200 1-2.200 2.200-2.200z"/>'
const question = '<path d="M9.600 8.200a2.500 2.500 0 1 1 3.400 2.300c-.7.3-1 .8-1 1.500M12 14.200v.010"/>'
const crown = '<path d="M4 7.800 8.400 11 12 5l3.600 6L20 7.800 18.400 18H5.600z"/>'

const houseBird = drawParts([...birdParts, openEye])

/** A card behind somebody's picture and white name. */
const frame = (fill, rim = 'none') =>
  picture(
    120,
    142,
    `<rect x="1.500" y="1.500" width="117" height="139" rx="12" fill="${fill}" stroke="${rim}" stroke-width="3"/><circle cx="60" cy="56" r="40" fill="#fff" opacity=".12"/>`,
  )

export const gossip = {
  identityFrame: frame('#3a4160'),
  identityFrameChosen: frame('#1f49b8', '#7fa4ff'),
  identityFrameLarge: frame('#27408f'),
  /** Parts the buttons of both sides of a referendum, in their colours. */
  versus: picture(22, 36, '<path d="M0 0h15L6 36H0z" fill="#ff5267"/><path d="M22 0h-5L8 36h14z" fill="#8189ff"/>'),
  /** The app's sign, at the end of a shared picture. */
  logo: picture(
    56,
    33,
    `<g transform="translate(14 25) scale(.4)">${houseBird}</g>${lettering('栖栖', { x: 42, y: 17, size: 14, colour: ink })}`,
  ),
  /** A vote on whether a post is deleted, and one that cannot be called for. */
  ...squares(48, { referendum: round(blue), noReferendum: round(off) }),
  ...squares(16, {
    /** Before the title of a job question. */
    question: `<g fill="${amber}">${bubble}</g>${stroke(question, '#fff', 2.4)}`,
  }),
  ...squares(18, {
    file: stroke(
      '<path d="M13.600 3.600H7c-1 0-1.800.8-1.800 1.800v13.200c0 1 .8 1.800 1.800 1.800h10c1 0 1.800-.8 1.800-1.800V8.800zM13.600 3.600v5.200h5.200M8.800 13h6.400M8.800 16.400h4"/>',
      greys[2],
    ),
  }),
  ...squares(12, {
    /** Chosen by the owner of a circle. */
    chosen: `<g fill="${amber}" stroke="${amber}" stroke-linejoin="round" stroke-width="2">${crown}</g>`,
  }),
}
