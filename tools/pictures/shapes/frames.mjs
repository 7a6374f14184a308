import { blue } from '../hand/palette.mjs'

// Grounds of the 24-unit grid that badges stand on.

/** A gem with six rounded corners, one side in the light. */
export const gem = (colour, rim = colour) =>
  `<path d="M12 2.6 20.2 7.3v9.4L12 21.4 3.8 16.7V7.3z" fill="${colour}" stroke="${rim}" stroke-width="3" stroke-linejoin="round"/><path d="M12 1.1c.26 0 .52.07.75.2l8.2 4.7c.46.27.75.76.75 1.3v9.4c0 .54-.29 1.03-.75 1.3z" fill="#fff" opacity=".16"/>`

const lobes = Array.from({ length: 10 }, (_, i) => {
  const turn = (i * Math.PI) / 5
  return `<circle cx="${12 + 8.3 * Math.cos(turn)}" cy="${12 + 8.3 * Math.sin(turn)}" r="3.1"/>`
}).join('')

export const seal = colour => `<g fill="${colour}"><circle cx="12" cy="12" r="9.2"/>${lobes}</g>`

export const disc = (colour = blue) => `<circle cx="12" cy="12" r="12" fill="${colour}"/>`

/** A disc that lies on a picture: its white rim parts the two. */
export const rimmed = (colour = blue) => `${disc('#fff')}<circle cx="12" cy="12" r="10.2" fill="${colour}"/>`
