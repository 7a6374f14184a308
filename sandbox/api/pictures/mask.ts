import { pick, seeded } from '../../world/seeded'

const grounds = ['#ffd9a8', '#bfe3d0', '#c9d8ff', '#f7c6cf', '#e2d2f5', '#c8ebf2', '#e5e8b8']
const furs = ['#8a6a52', '#5b6478', '#c98a4b', '#f4efe6', '#7d8f6a', '#a3768f']

/** What stands out of the head, drawn behind it. */
const ears = [
  // A bear's, a cat's, a rabbit's, a sheep's.
  '<circle cx="62" cy="66" r="20"/><circle cx="138" cy="66" r="20"/>',
  '<path d="M50 92 54 38l40 28zM150 92l-4-54-40 28z"/>',
  '<ellipse cx="78" cy="46" rx="14" ry="38"/><ellipse cx="122" cy="46" rx="14" ry="38"/>',
  '<ellipse cx="44" cy="100" rx="24" ry="12"/><ellipse cx="156" cy="100" rx="24" ry="12"/><circle cx="100" cy="58" r="24"/>',
]

const eyes = [
  '<circle cx="80" cy="106" r="5"/><circle cx="120" cy="106" r="5"/>',
  '<path d="M73 108q7-9 14 0M113 108q7-9 14 0" fill="none" stroke="#26222b" stroke-linecap="round" stroke-width="4.500"/>',
]

/** An animal, for whoever writes without a name. It is always the same for the same seed. */
export function mask(seed: number) {
  const chance = seeded(seed * 7)
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="200" height="200">
<rect width="200" height="200" fill="${pick(chance, grounds)}"/>
<g fill="${pick(chance, furs)}">${pick(chance, ears)}<ellipse cx="100" cy="110" rx="56" ry="50"/></g>
<ellipse cx="100" cy="130" rx="24" ry="18" fill="#fff" opacity=".75"/>
<g fill="#26222b">${pick(chance, eyes)}<ellipse cx="100" cy="122" rx="7" ry="5"/></g>
<path d="M92 134q8 7 16 0" fill="none" stroke="#26222b" stroke-linecap="round" stroke-width="3"/>
</svg>`
}
