/*
 * Draws the grounds, banner and small signs for pages of jobs, in two exports: jobInline for the
 * briefcase and jobPieces for the rest. The large pieces are layered, first a wash of blue that
 * thins downwards, then the skyline or words over it. Gradients are found by id within their own
 * picture, so a helper that fills with one also declares it.
 */
import { lettering } from './hand/lettering.mjs'
import { blue, greys, ink } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { star } from './shapes/signs.mjs'
import { scenes } from './states/scenes.mjs'

/**
 * Used here instead of the palette's colour of the same name; importing that one as well would
 * clash with this constant.
 */
const gold = '#E0A64B'

/**
 * The scale is divided by three before use, so 1.33 draws the skyline at about 0.44 and 0.72 at
 * 0.24. The move stands before the scale, which keeps x and y in the units of the picture.
 */
const town = (x, y, scale) => `<g transform="translate(${x} ${y}) scale(${scale / 3})">${scenes.skyline}</g>`

/** Clear enough for either theme. */
const wash = (width, height, end = 0) =>
  `<linearGradient id="wash" x2="0" y2="1"><stop stop-color="${blue}" stop-opacity=".24"/><stop offset="1" stop-color="${blue}" stop-opacity="${end}"/></linearGradient><rect width="${width}" height="${height}" fill="url(#wash)"/>`

/** The ground of the filters runs out beside the column of jobs that are on their way. */
const shoulder = width =>
  picture(
    width,
    48,
    `<linearGradient id="shoulder" x2="0" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient><rect width="${width}" height="48" fill="url(#shoulder)"/>`,
  )

/**
 * Gives bare shapes, not a picture, so that the plain and the active sign come from one drawing
 * and differ in colour alone.
 */
const news = colour =>
  place(
    stroke(
      '<rect x="3.5" y="4.5" width="17" height="15" rx="3"/><path d="M7.5 9h9M7.5 12.5h9M7.5 16h5"/>',
      colour,
      1.8,
    ),
    24,
    0,
  )

/** Shows without a download. */
export const jobInline = {
  briefcase: picture(
    17,
    16,
    place(
      stroke(
        '<rect x="3" y="7.4" width="18" height="12.6" rx="2.4"/><path d="M8.6 7.2V5.6c0-.9.7-1.6 1.6-1.6h3.6c.9 0 1.6.7 1.6 1.6v1.6M3.2 12.4h17.6M12 11v2.8"/>',
        blue,
        1.8,
      ),
      16,
      0.5,
      0,
    ),
  ),
}

/** What the pages of jobs have at their top, and small signs on them. */
export const jobPieces = {
  header: picture(375, 280, `${wash(375, 280)}${town(60, 130, 1.33)}`),
  banner: picture(
    351,
    98,
    `<rect width="351" height="98" fill="#fff"/>${wash(351, 98, 0.1)}${lettering('找到更合适的工作', { x: 92, y: 42, size: 18, colour: ink, weight: 700 })}${lettering('每天都有新职位', { x: 62, y: 68, size: 12, colour: greys[3], weight: 400 })}${town(206, 32, 0.72)}`,
  ),
  title: picture(375, 180, wash(375, 180)),
  more: picture(
    58,
    58,
    `<rect width="58" height="58" rx="14" fill="${greys[0]}"/>${[19, 29, 39].map(x => `<circle cx="${x}" cy="29" r="2.6" fill="${greys[3]}"/>`).join('')}`,
  ),
  goldStrip: picture(
    351,
    44,
    `<linearGradient id="gold"><stop stop-color="${gold}" stop-opacity=".3"/><stop offset="1" stop-color="${gold}" stop-opacity="0"/></linearGradient><rect width="351" height="44" fill="url(#gold)"/><g opacity=".2">${place(solid(star, gold), 52, 196, -14)}${place(solid(star, gold), 26, 246, 22)}</g>`,
  ),
  news: picture(24, 24, news(greys[3])),
  newsActive: picture(24, 24, news(blue)),
  leftShoulder: shoulder(12),
  rightShoulder: shoulder(30),
}
