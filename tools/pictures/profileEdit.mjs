/*
 * Builds the signs for editing a profile and the pictures for its achievements. Bare shapes are
 * kept apart from their paint, so one shape can serve a plain step, the step marked with a pencil,
 * or a faint ground.
 */
import { blue, gold, ink } from './hand/palette.mjs'
import { picture, place, squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'

const line = shapes => stroke(shapes, ink, 2)
/**
 * Used large by `line` and small by `withPen`, so a change here shows in both.
 */
const pencil =
  '<path d="m4 20 1-4.6L16.2 4.2a2.05 2.05 0 0 1 2.9 0l.7.7a2.05 2.05 0 0 1 0 2.9L8.6 19zM14 6.5l3.5 3.5"/>'
const flag = '<path d="M5 21V4.2c4-2.2 8 2 14-.2v9.6c-6 2.2-10-2-14 .2"/>'
const steps = '<path d="M3 20.5h5v-5h5v-5h5v-5h4"/>'
/**
 * Opacity on the group fades the finished drawing as a whole, so strokes that cross inside it do
 * not grow darker.
 */
const faint = (shapes, opacity) => `<g opacity="${opacity}">${shapes}</g>`

/**
 * 16 units from 4 leave 4 on the far side. The shrinking turns a width of 2.4 into 1.6.
 */
const white = shapes => place(stroke(shapes, '#fff', 2.4), 16, 4)
const card =
  '<rect x="2" y="4" width="20" height="16" rx="2.6"/><circle cx="8.4" cy="10.4" r="2"/><path d="M5.4 16.2c.6-1.400 1.700-2 3-2s2.400.600 3 2M15 10h3.600M15 14.400h3.600"/>'
const bag =
  '<rect x="2" y="7.400" width="20" height="13" rx="2.600"/><path d="M8 7V5.400C8 4.300 8.900 3.400 10 3.400h4c1.100 0 2 .9 2 2V7M2.400 12.600c6 3 13.200 3 19.200 0"/>'
const hat = '<path d="m12 4 10 5-10 5L2 9zM6.400 11.600v5.200c3.400 2.600 7.800 2.600 11.200 0v-5.200M22 9v6"/>'
/**
 * The sign covers 3 to 16 and the pencil 13 to 22, so their boxes share a corner of 3 units. The
 * pencil takes a width of 3 because it shrinks more: 3 × 9 / 24 is about 1.1, near the sign's 1.3.
 */
const withPen = shapes =>
  `${place(stroke(shapes, '#fff', 2.4), 13, 3, 3)}${place(stroke(pencil, '#fff', 3), 9, 13, 13)}`

/** Masks of one colour, which a tint recolours. The steps of a guide are white on their blue ground. */
export const profileEdit = squares(24, {
  stepCard: white(card),
  stepWork: white(bag),
  stepStudies: white(hat),
  stepCardNow: withPen(card),
  stepWorkNow: withPen(bag),
  stepStudiesNow: withPen(hat),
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
