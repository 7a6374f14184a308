import { blue, gold, ink } from './hand/palette.mjs'
import { picture, place, squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'

const line = shapes => stroke(shapes, ink, 2)
const pencil =
  '<path d="m4 20 1-4.6L16.2 4.2a2.05 2.05 0 0 1 2.9 0l.7.7a2.05 2.05 0 0 1 0 2.9L8.6 19zM14 6.5l3.5 3.5"/>'
const flag = '<path d="M5 21V4.2c4-2.2 8 2 14-.2v9.6c-6 2.2-10-2-14 .2"/>'
const steps = '<path d="M3 20.5h5v-5h5v-5h5v-5h4"/>'
const faint = (shapes, opacity) => `<g opacity="${opacity}">${shapes}</g>`

/** Masks of one colour, which a tint recolours. */
export const profileEdit = squares(24, {
  ic_edit_pencil: line(pencil),
  reg_name_edit: line(`${pencil}<path d="M13.5 20.5h7"/>`),
  camera: line(
    '<path d="M8.2 6.4 9.6 4h4.8l1.4 2.4h3c1.2 0 2.2 1 2.2 2.2v9c0 1.2-1 2.2-2.2 2.2H5.2C4 19.8 3 18.8 3 17.6v-9c0-1.2 1-2.2 2.2-2.2z"/><circle cx="12" cy="12.8" r="3.6"/>',
  ),
})

/** Seen on light and on dark ground. */
export const profileAchievement = {
  influence: picture(
    24,
    24,
    solid('<path d="m12 3 2.7 5.6 6.1.8-4.5 4.3 1.1 6.1L12 16.9l-5.4 2.9 1.1-6.1L3.2 9.4l6.1-.8z"/>', gold),
  ),
  projectGround: picture(
    375,
    120,
    `<rect width="375" height="120" fill="${blue}" opacity=".1"/>${faint(place(stroke(steps, blue, 2), 150, 236, -22), 0.16)}${faint(place(stroke(flag, blue, 2), 44, 318, 4), 0.3)}`,
  ),
}
