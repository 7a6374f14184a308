/*
 * Puts a face together from parts drawn by lot and returns it as SVG text. The id seeds one chance
 * function, which the picks, the clothes and the face use in turn, so the order of the calls
 * belongs to the result: an extra draw early on shifts what comes after it. The gender only
 * narrows the choice of hair.
 */
import type { Person } from '../../world/people'
import { type Chance, pick, seeded } from '../../world/seeded'
import { clothes } from './clothes'
import { hairs } from './hair'

const grounds = ['#f6d9c4', '#cfe3dc', '#d5def0', '#f3e3b8', '#e3d6ec', '#f4cfcf', '#cfe6ee', '#dfe5c6']
const skins = ['#f9d9bf', '#f5cfae', '#efbf99', '#fbe3cf', '#e6b08a']
const hairColours = ['#2a2320', '#3a2a24', '#1f2430', '#4d3527', '#6b4630']

/** A person's portrait: always the same for the same person. */
export function portrait({ id, gender }: Person) {
  const chance = seeded(id)
  const skin = pick(chance, skins)
  const colour = pick(chance, hairColours)
  // One pick brings both halves of a hairstyle, so back and front belong together. The back may be
  // absent.
  const hair = pick(chance, hairs[gender])

  // Later layers cover earlier ones: back hair, neck, clothes, head, features and last the front
  // hair, which has to fall over the forehead.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="200" height="200">
<rect width="200" height="200" fill="${pick(chance, grounds)}"/>
<g fill="${colour}">${hair.back ?? ''}</g>
<path d="M84 118h32v34c0 20-32 20-32 0z" fill="${skin}"/>
<path d="M84 128c8 12 24 12 32 0v8c-8 12-24 12-32 0z" fill="#000" opacity=".1"/>
${pick(chance, clothes)(chance)}
<g fill="${skin}"><circle cx="67" cy="98" r="7"/><circle cx="133" cy="98" r="7"/>
<path d="M65 84c0-26 14-36 35-36s35 10 35 36c0 32-15 50-35 50S65 116 65 84z"/></g>
${face(chance)}
<g fill="${colour}">${hair.front}</g>
</svg>`
}

function face(chance: Chance) {
  const smile = pick(chance, ['M90 115q10 9 20 0', 'M91 116q9 6 18 0', 'M89 113h22q-11 14-22 0z'])
  // A closed path, ending in z, is an open mouth and gets a white fill; the two plain curves stay
  // lines.
  const open = smile.endsWith('z')
  // Drawn after the smile, from the same chance; below 0.3 the face wears glasses.
  const glasses = chance() < 0.3

  return `<g fill="#2b2326"><circle cx="86" cy="97" r="3.2"/><circle cx="114" cy="97" r="3.2"/></g>
<g fill="#e8836b" opacity=".28"><circle cx="78" cy="108" r="6"/><circle cx="122" cy="108" r="6"/></g>
<g fill="none" stroke="#2b2326" stroke-linecap="round" stroke-width="2.4">
<path d="M80 88q6-4 12-1M108 87q6-3 12 1" opacity=".7"/>
<path d="${smile}" stroke="#a8483f" ${open ? 'fill="#fff"' : ''}/>
${glasses ? '<g stroke-width="2.2"><circle cx="86" cy="98" r="10.5"/><circle cx="114" cy="98" r="10.5"/><path d="M96.5 97h7"/></g>' : ''}
</g>`
}

/** For who has no picture. */
export const silhouette = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="200" height="200">
<path d="M0 0h200v200H0z" fill="#dbe6ff"/><g fill="#8fb0ff"><circle cx="100" cy="80" r="36"/><path d="M28 200c0-44 30-70 72-70s72 26 72 70z"/></g>
</svg>`
