import type { Chance } from '../../../world/seeded'
import type { Palette } from '../palettes'

/** Draws a scene on a square of 1200. What matters lies in the middle 900 by 675: the rest may be cut off. */
export type Draw = (palette: Palette, chance: Chance) => string
