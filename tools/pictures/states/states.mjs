/*
 * Draws the illustrations for empty, failed and similar states, all on the same 160 by 160 canvas.
 * Shapes from the props are moved into place with at, joined by scene over one common disc and
 * shadow, and handed to picture. The order of arguments is the order of painting, so backgrounds
 * come first and badges after what they overlap. Small signs in the air fill the free space around
 * the subject.
 */
import { blue, brown, gold } from '../hand/palette.mjs'
import { picture, place } from '../hand/picture.mjs'
import { stroke } from '../hand/stroke.mjs'
import { cross, lock, refresh } from '../shapes/signs.mjs'
import {
  at,
  bird,
  branch,
  deep,
  dotAt,
  ground,
  line,
  magnifier,
  pale,
  person,
  plusAt,
  ringAt,
  row,
  sheet,
  soft,
} from './props.mjs'

/**
 * The ground comes first so that everything else lies on it. Its defaults put the disc at 80, 78
 * with a radius of 56, and the shadow at y = 136, so a subject looks centred around x = 80.
 */
const scene = (...shapes) => picture(160, 160, ground() + shapes.join(''))
/**
 * x and y are a corner, not the centre. To centre a sign on a disc, take half its size from the
 * disc's centre: the cross in offline is 15 wide on a disc at 112, 106, hence 104.5 and 98.5. When
 * a size changes, both numbers have to change with it.
 */
const sign = (shapes, size, x, y, colour, width = 2.4) => place(stroke(shapes, colour, width), size, x, y)

/**
 * The content keeps 10 free on both sides of the 76 wide sheet: the row runs from 10 to 66, and
 * the second short line from 44 to 66 as well.
 */
const card = sheet(76, 54) + row(10, 10, 56) + line(10, 36, 30, pale) + line(44, 36, 22, pale)

/**
 * What at moves depends on where a shape has its origin. A sheet starts at its corner, while the
 * magnifier, the person and the bare circles lie around 0, 0, so their numbers are a centre: the
 * lens at 104, 100 has a handle that runs to 136, 132. In nobody, a white circle of radius 31 is
 * painted between the two figures at the back and the one in front, and keeps them apart. Strokes
 * of .01 are dots, which need round ends to be seen.
 */
export const states = {
  nothing: scene(
    at(52, 34, sheet(72, 50, soft), 6),
    at(40, 44, card),
    at(104, 100, magnifier(stroke('<path d="M-6 1.5h.01M6 1.5h.01"/>', blue, 4.5))),
    plusAt(30, 36),
    ringAt(134, 52),
    dotAt(24, 92),
  ),
  expired: scene(
    at(44, 30, sheet(66, 84)),
    at(54, 42, line(0, 0, 30, deep) + line(0, 14, 46) + line(0, 26, 46) + line(0, 38, 26)),
    at(
      108,
      100,
      `<circle r="23" fill="${gold}"/><circle r="16.5" fill="#fff"/>${stroke('<path d="M0-9V1l6.5 4"/>', brown, 3.6)}`,
    ),
    plusAt(30, 50),
    ringAt(128, 46),
    dotAt(32, 108),
  ),
  box: scene(
    `<path d="M38 74 80 58l42 16-42 16z" fill="#4f7fe8"/><path d="M38 74v36c0 2 1 3.4 3 4l39 14V90z" fill="${soft}"/><path d="M122 74v36c0 2-1 3.4-3 4l-39 14V90z" fill="${deep}"/><path d="M38 74 80 90l-12 14L27 89c-1.5-.6-2-2-1-3.2zM122 74 80 90l12 14 41-15c1.5-.6 2-2 1-3.2z" fill="${pale}"/>`,
    plusAt(62, 42),
    ringAt(98, 36),
    dotAt(80, 48, gold),
  ),
  nobody: scene(
    at(48, 84, person(soft)),
    at(112, 84, person(soft)),
    at(80, 74, `<circle r="31" fill="#fff"/><g transform="translate(0 -1) scale(.95)">${person(deep)}</g>`),
    at(
      104,
      104,
      magnifier(stroke('<path d="M-3.8-3.6a4.2 4.2 0 1 1 6.2 3.7C.6 1.1 0 2 0 3.6M0 8.6v.01"/>', blue, 3.2)),
    ),
    plusAt(36, 40),
    ringAt(126, 44),
  ),
  quiet: scene(
    branch(20, 142, 108),
    at(72, 107, bird(true)),
    at(112, 34, stroke('<path d="M0 14h9L0 25h9M15 0h7l-7 8.5h7"/>', deep, 3.2)),
    ringAt(44, 44),
    plusAt(34, 76),
  ),
  blocked: scene(
    at(36, 42, sheet(84, 64)),
    at(47, 54, row(0, 0, 62, pale) + line(0, 26, 62, pale) + line(0, 37, 34, pale)),
    at(110, 102, `<circle r="21" fill="${blue}"/>`),
    sign(lock, 24, 98, 89, '#fff', 2.8),
    plusAt(28, 110),
    ringAt(134, 52),
    dotAt(70, 30),
  ),
  failed: scene(
    at(
      34,
      38,
      `${sheet(92, 70)}<path d="M0 16V7a7 7 0 0 1 7-7h78a7 7 0 0 1 7 7v9z" fill="${deep}"/><g fill="#fff"><circle cx="10" cy="8" r="2.5"/><circle cx="18" cy="8" r="2.5"/><circle cx="26" cy="8" r="2.5"/></g>`,
    ),
    sign('<path d="M7 9v.01M17 9v.01M7.5 17c1-2 2.6-3 4.5-3s3.5 1 4.5 3"/>', 36, 62, 60, soft, 3),
    at(118, 104, `<circle r="18" fill="${gold}"/>`),
    sign(refresh, 22, 107, 93, brown, 2.8),
    plusAt(26, 84),
    ringAt(138, 60),
  ),
  offline: scene(
    `<path d="M50 112a22 22 0 0 1-2.5-43.8A30 30 0 0 1 105 60.5 26 26 0 0 1 110 112z" fill="${soft}"/>`,
    stroke('<path d="M58 78c13-11 31-11 44 0M66.5 88c8-6.6 19-6.6 27 0M80 98.5v.01"/>', '#fff', 6),
    at(112, 106, `<circle r="17" fill="${blue}"/>`),
    sign(cross, 15, 104.5, 98.5, '#fff', 4),
    plusAt(34, 44),
    ringAt(128, 44),
    dotAt(26, 82),
  ),
  noData: scene(
    `<path d="M62 52v-6c0-4 3-7 7-7h22c4 0 7 3 7 7v6" fill="none" stroke="#4f7fe8" stroke-width="6"/><rect x="32" y="50" width="96" height="64" rx="9" fill="${deep}"/><path d="M32 59a9 9 0 0 1 9-9h78a9 9 0 0 1 9 9v14c-14 8-31 12-48 12s-34-4-48-12z" fill="${soft}"/><rect x="71" y="76" width="18" height="16" rx="4" fill="${gold}"/>`,
    plusAt(28, 36),
    ringAt(132, 34),
    dotAt(140, 82),
  ),
  emptyList: scene(
    at(40, 28, sheet(80, 94)),
    at(50, 40, row(0, 0, 60) + row(0, 26, 60, pale) + row(0, 52, 60, pale)),
    plusAt(26, 62),
    ringAt(136, 50),
    dotAt(132, 100),
  ),
  emptyPage: scene(
    `<path d="M52 26h42l20 20v62a7 7 0 0 1-7 7H52a7 7 0 0 1-7-7V33a7 7 0 0 1 7-7z" fill="#fff" stroke="${soft}" stroke-width="2"/><path d="M94 26l20 20H101a7 7 0 0 1-7-7z" fill="${soft}"/>`,
    branch(24, 138, 108),
    at(76, 107, bird()),
    plusAt(30, 50),
    ringAt(134, 66),
  ),
  deleted: scene(
    at(56, 24, sheet(44, 50) + line(9, 11, 26) + line(9, 21, 18, pale), 8),
    `<path d="M46 62h68l-5.5 48.5a8 8 0 0 1-8 7.5h-41a8 8 0 0 1-8-7.5z" fill="${deep}"/><rect x="40" y="56" width="80" height="11" rx="5.5" fill="#4f7fe8"/>`,
    stroke('<path d="m67 80 2 24M93 80l-2 24M80 80v24"/>', '#fff', 4.5),
    plusAt(30, 44),
    ringAt(130, 38),
    dotAt(32, 92),
  ),
}
