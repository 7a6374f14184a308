/** One hand for all: a 24-unit grid, strokes of 1.6 with round ends. */
export const stroke = (shapes, colour = '#000') =>
  `<g fill="none" stroke="${colour}" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round">${shapes}</g>`
