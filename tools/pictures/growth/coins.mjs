/*
 * Draws a blue ground that runs from dark to light, with three faint double rings over it.
 */
import { picture } from '../hand/picture.mjs'

/**
 * Lines grow with the radius: size 40 gives an outer line of 8 and an inner circle of radius 22.
 */
const ring = (x, y, size, opacity) =>
  `<g fill="none" stroke="#fff" opacity="${opacity}"><circle cx="${x}" cy="${y}" r="${size}" stroke-width="${size / 5}"/><circle cx="${x}" cy="${y}" r="${size * 0.55}" stroke-width="${size / 12}"/></g>`

/** Drawn into `growth/coin`. */
export const coins = {
  ground: picture(
    375,
    320,
    `<defs><linearGradient id="g" x2=".6" y2="1"><stop stop-color="#0f2f8f"/><stop offset="1" stop-color="#1d57d8"/></linearGradient></defs><rect width="375" height="320" fill="url(#g)"/>${ring(322, 112, 58, 0.12)}${ring(248, 42, 22, 0.1)}${ring(36, 284, 40, 0.06)}`,
  ),
}
