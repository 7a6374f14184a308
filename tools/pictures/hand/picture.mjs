/** A picture of so many units, at three pixels a unit. */
export const picture = (width, height, shapes) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${Math.round(width * 3)}" height="${Math.round(height * 3)}">${shapes}</svg>`

/** Shapes of the 24-unit grid, drawn `size` units wide with their corner at `x`, `y`. */
export const place = (shapes, size, x = 0, y = x) =>
  `<g transform="translate(${x} ${y}) scale(${size / 24})">${shapes}</g>`

/** Every drawing of a family as a picture of the same size, from shapes of the 24-unit grid. */
export const squares = (size, drawings) =>
  Object.fromEntries(Object.entries(drawings).map(([name, shapes]) => [name, picture(size, size, place(shapes, size))]))
