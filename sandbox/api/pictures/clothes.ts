/*
 * Draws the clothes of a portrait as SVG fragments without an svg element around them. Each
 * garment paints the shoulders first and lays collar, folds or cords over them, so the order
 * within a string is the order of the layers. Colours are picked through the chance that the
 * caller hands in.
 */
import { type Chance, pick } from '../../world/seeded'

const bright = ['#4f8a8b', '#e07a5f', '#e9b44c', '#6a7fb5', '#8fae6b', '#b56576', '#f2efe9', '#5b8fb9']
const dark = ['#2f3e55', '#4a4e69', '#3d5a50', '#5c4033', '#39393f']

/**
 * Runs from x 22 to x 178 along y 200 and dips at the neck between 84 and 116. The collars below
 * are placed around the same middle, x 100.
 */
const shoulders = (fill: string) => `<path d="M22 200c2-34 28-46 62-52q16 12 32 0c34 6 60 18 62 52z" fill="${fill}"/>`

const pullover = (chance: Chance) => {
  const colour = pick(chance, bright)
  return `${shoulders(colour)}<path d="M80 148q20 20 40 0" fill="none" stroke="#000" stroke-opacity=".16" stroke-width="5"/>`
}

const rollNeck = (chance: Chance) => {
  // Picked once and kept, since the collar must have the colour of the shoulders.
  const colour = pick(chance, [...bright, ...dark])
  return `${shoulders(colour)}<path d="M81 134q19 10 38 0v20q-19 12-38 0z" fill="${colour}"/>
<path d="M81 152q19 12 38 0" fill="none" stroke="#000" stroke-opacity=".16" stroke-width="3"/>`
}

const shirt = (chance: Chance) => `${shoulders(pick(chance, ['#f7f5f0', '#cfdcec', '#f3d8d0', '#dbe6d3']))}
<path d="M100 164v36" stroke="#000" stroke-opacity=".18" stroke-width="2"/>
<path d="M83 140l17 24-18 10-10-24zM117 140l-17 24 18 10 10-24z" fill="#fff" stroke="#000" stroke-opacity=".1"/>`

/**
 * The jacket's colour is picked before that of the shirt; changing the order would give each the
 * other's draw from chance.
 */
const jacket = (chance: Chance) => `${shoulders(pick(chance, dark))}
<path d="M82 147l18 53 18-53q-18 14-36 0z" fill="${pick(chance, ['#fff', '#f3e9dc', '#dfe8f2', '#f0c9b8'])}"/>
<path d="M82 146l-12 8 4 18 22 28h4zM118 146l12 8-4 18-22 28h-4z" fill="#000" opacity=".18"/>`

const hood = (chance: Chance) => {
  const colour = pick(chance, bright)
  return `${shoulders(colour)}<path d="M62 156c0-14 10-20 21-20 6 24 28 24 34 0 11 0 21 6 21 20-16 22-60 22-76 0z" fill="${colour}"/>
<path d="M62 156c16 22 60 22 76 0M83 137c6 24 28 24 34 0" fill="none" stroke="#000" stroke-opacity=".16" stroke-width="4"/>
<path d="M91 174v18M109 174v18" stroke="#fff" stroke-linecap="round" stroke-width="3"/>`
}

export const clothes = [pullover, rollNeck, shirt, jacket, hood]
