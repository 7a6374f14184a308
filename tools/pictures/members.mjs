/*
 * Draws the signs of membership and standing: badges, avatar corners, verification seals, level
 * plates and a medal. Each group is a map from name to picture, and the last line spreads them
 * into one export. A name used in two groups would therefore keep only the later picture.
 */
import { lettering } from './hand/lettering.mjs'
import { amber, blue, brown, gold, green, greys, ink } from './hand/palette.mjs'
import { picture, place, squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { gem, rimmed, seal } from './shapes/frames.mjs'
import { building, crown, star, tick } from './shapes/signs.mjs'

/**
 * Centres a sign on the grid of 24: a size of 17 is set in by 3.5. The single offset is meant for
 * both axes.
 */
const within = (shapes, size) => place(shapes, size, (24 - size) / 2)

const vee = '<path d="M6 6.6 12 17.8 18 6.6"/>'
const rise = '<path d="m4.8 16.4 4.8-4.8 3.6 3.2 6-7M14.4 7.4h5v5"/>'
const diamond = '<path d="M12 4.4 18.6 12 12 19.6 5.4 12z"/>'

/**
 * Shown at 12 units, half the grid they are drawn on, hence strokes far heavier than those of
 * larger signs.
 */
const names = squares(12, {
  badge1: gem(gold) + within(solid(crown, brown, 1.4), 17),
  badge3: gem(ink, gold) + within(stroke(vee, gold, 4), 14),
  badge4: gem(blue) + within(solid(star, '#fff', 1.4), 17),
  badge7: gem(green) + within(solid(diamond, '#fff', 1.4), 15),
  badge8: gem(amber) + within(stroke(rise, '#fff', 3.4), 16),
  badgeNone: gem(greys[2]) + within(solid(crown, '#fff', 1.4), 17),
})

const corners = squares(18, {
  corner1: rimmed(gold) + within(solid(crown, brown, 1.2), 18),
  corner3: rimmed(ink) + within(stroke(vee, gold, 3.6), 15),
})

/**
 * The plain pair repeats the signs of the verified pair on a grey seal, so a change to a sign has
 * to be made in both.
 */
const verified = squares(12, {
  verifiedPosition: seal(blue) + within(stroke(tick, '#fff', 4), 12),
  verifiedCompany: seal(amber) + within(stroke(building, '#fff', 3), 14.6),
  plainPosition: seal(greys[2]) + within(stroke(tick, '#fff', 4), 12),
  plainCompany: seal(greys[2]) + within(stroke(building, '#fff', 3), 14.6),
})

/**
 * The position is the level: the first entry becomes level0 and the last level8. Inserting one in
 * the middle renames those after it and changes the number printed on them.
 */
const metals = [
  { ground: greys[1], sign: greys[3] },
  { ground: '#dbe6ff', sign: blue },
  { ground: '#5c8dff', sign: '#fff' },
  { ground: blue, sign: '#fff' },
  { ground: '#f8e9d0', sign: brown },
  { ground: gold, sign: brown },
  { ground: '#d9a45c', sign: brown },
  { ground: '#474a5e', sign: gold, rim: gold },
  { ground: ink, sign: gold, rim: gold },
]

/**
 * Where no rim is given it takes the ground's colour, so the border does not show; levels 7 and 8
 * have a gold one. The default can read ground because ground is taken out before it.
 */
const levels = Object.fromEntries(
  metals.map(({ ground, sign, rim = ground }, level) => [
    `level${level}`,
    picture(
      28,
      14,
      `<g transform="translate(1.5) skewX(-12)"><rect x="2.5" y=".5" width="23" height="13" rx="3" fill="${ground}" stroke="${rim}"/>${lettering(`V${level}`, { x: 14, y: 7, size: 10.5, colour: sign, weight: 900 })}</g>`,
    ),
  ]),
)

const medal = `<path d="M7.6 2h8.8l-2.6 8h-3.6z" fill="${blue}"/><path d="M10.6 2h2.8l-.8 7h-1.2z" fill="#fff"/><circle cx="12" cy="15" r="7.4" fill="${gold}"/><circle cx="12" cy="15" r="5.8" fill="none" stroke="${brown}" stroke-width=".8" opacity=".4"/>${place(solid(star, brown, 1), 8.8, 7.6, 10.5)}`

/** Numbered by the first of the member kinds that share a picture. The badges stand beside a name, the corners on an avatar. */
export const members = { ...names, ...corners, ...verified, ...levels, ...squares(24, { medal }) }
