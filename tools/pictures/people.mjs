import { blue, darkGreys, gold, greys, off } from './hand/palette.mjs'
import { picture, place, squares } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'
import { birdParts, drawParts, openEye } from './shapes/bird.mjs'
import { bust } from './shapes/bust.mjs'
import { camera } from './shapes/signs.mjs'

// The views cut them round; square ones have no rim where two curves meet.
const square = colour => `<path d="M0 0h24v24H0z" fill="${colour}"/>`
const pale = '#dbe6ff'

const seated = colour =>
  `<g fill="${colour}"><circle cx="12" cy="8" r="4.4"/><path d="M3.4 20.6c0-4.2 3.6-6.8 8.6-6.8s8.6 2.6 8.6 6.8c0 .9-.7 1.4-1.4 1.4H4.8c-.7 0-1.4-.5-1.4-1.4z"/></g>`

export const inlinePeople = squares(82, {
  placeholder: square(greys[0]) + bust(greys[1]),
  placeholderDark: square(darkGreys[0]) + bust(darkGreys[1]),
})

export const people = {
  ...squares(60, {
    avatar: square(pale) + bust('#8fb0ff'),
    otherAvatar: square('#ffe8d6') + bust('#ffb27d'),
    photo: square(pale) + place(stroke(camera, blue, 1.8), 13, 5.5, 5),
  }),
  // The house itself, where a picture of a person would stand.
  ...squares(64, {
    house: `${square(pale)}<g transform="translate(12.4 16.4) scale(.245)">${drawParts([...birdParts, openEye])}</g><path d="M6.4 17.2h11.6" stroke="${gold}" stroke-width="1.1" stroke-linecap="round"/>`,
  }),
  // Inside a grey disc.
  ...squares(24, {
    group: `${place(seated(greys[1]), 15, 10.4, 3.2)}${place(seated(greys[2]), 18, -0.4, 3.4)}`,
  }),
  /** For any picture that is missing: a view of any shape shows its middle. */
  ground: picture(
    120,
    120,
    `<path d="M0 0h120v120H0z" fill="${off}" opacity=".4"/><g transform="translate(42 42) scale(1.5)" opacity=".5">${stroke('<rect x="3.2" y="4.4" width="17.6" height="15.2" rx="3"/><circle cx="8.6" cy="9.6" r="1.4"/><path d="m4 17 4.6-4.2 3 2.6 4-4.4 4.8 4.8"/>', '#9a9dab')}</g>`,
  ),
}
