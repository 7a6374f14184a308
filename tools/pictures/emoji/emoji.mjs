/*
 * Puts together the emoji at 32 units: faces from the eyes, mouths and marks of features.mjs and
 * the palm, and things that come as whole drawings. The parts are SVG text on one 24-unit grid, so
 * a face is made by joining them in order, and draw.mjs writes the result to kit/emoji.
 */
import { squares } from '../hand/picture.mjs'
import { eyes, marks, mouths } from './features.mjs'
import { palm } from './hands.mjs'
import { things } from './things.mjs'

/**
 * Later parts cover earlier ones: skin, shade at the chin, eyes, mouth, then the mark, which may
 * hide a mouth. The skin comes last among the parameters, so another skin needs a mark, or an
 * empty one, before it.
 */
const face = (look, mouth, mark = '', skin = '#ffc93c') =>
  `<circle cx="12" cy="12" r="11" fill="${skin}"/><path d="M2.6 17.6a11 11 0 0 0 18.8 0c-5 3.6-13.8 3.6-18.8 0z" fill="#f08a00" opacity=".18"/>${look}${mouth}${mark}`

/**
 * A mouth is left empty where a palm or a mask covers its place. Marks can be joined: two blushes
 * of opacity .55 give about .8 (1 − .45 × .45), a deeper red for shy.
 */
const faces = {
  smile: face(eyes.dots, mouths.smile),
  joy: face(eyes.happy, mouths.smile, marks.blush),
  laugh: face(eyes.happy, mouths.open),
  grin: face(eyes.dots, mouths.teeth),
  snicker: face(eyes.happy, '', palm('translate(12.6 17.4) rotate(-52) scale(.8)')),
  tearsOfJoy: face(eyes.happy, mouths.open, marks.tears),
  playful: face(eyes.wink, mouths.tongue),
  cool: face(eyes.shades, mouths.smirk),
  sly: face(eyes.lidded, mouths.smirk, marks.cross),
  shy: face(eyes.shut, mouths.small, marks.blush + marks.blush),
  adoring: face(eyes.hearts, mouths.smile),
  kiss: face(eyes.wink, mouths.kiss, marks.heart),
  dazed: face(eyes.wide, mouths.flat),
  doubt: face(eyes.dots, mouths.frown, marks.asked),
  thinking: face(eyes.dots, mouths.smirk, marks.raised + palm('translate(7.6 20) rotate(20) scale(.62)')),
  surprised: face(eyes.wide, mouths.round),
  scared: face(eyes.wide, mouths.wavy, marks.cold),
  awkward: face(eyes.dots, mouths.clenched, marks.sweat),
  speechless: face(eyes.lidded, mouths.flat, marks.silent),
  eyeRoll: face(eyes.rolled, mouths.flat),
  sweat: face(eyes.shut, mouths.flat, marks.sweat),
  facepalm: face(eyes.shut, mouths.frown, palm('translate(7.4 9.4) rotate(24) scale(.95)')),
  tear: face(eyes.dots, mouths.frown, marks.worried + marks.tear),
  cry: face(eyes.shut, mouths.howl, marks.streams),
  wronged: face(eyes.glossy, mouths.wavy, marks.worried),
  sad: face(eyes.shut, mouths.frown, marks.worried),
  angry: face(eyes.dots, mouths.frown, marks.cross, '#ff7a4d'),
  frantic: face(eyes.squeezed, mouths.howl),
  dizzy: face(eyes.crossed, mouths.round),
  asleep: face(eyes.shut, mouths.round, marks.asleep),
  hush: face(eyes.dots, mouths.zipped),
  bye: face(eyes.happy, mouths.smile, palm('translate(18.4 16.6) rotate(16) scale(.8)')),
  strive: face(eyes.dots, mouths.teeth, marks.band),
  ill: face(eyes.shut, '', marks.mask),
}

/**
 * The keys become file names, and a thing would replace a face of the same name.
 */
export const emoji = squares(32, { ...faces, ...things })
