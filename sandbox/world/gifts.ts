import { worldPart } from './worldPart'

/** Who gave a gift for a post, the last first, by the kind and the id of the post. */
export const gifts = worldPart(
  () =>
    new Map<string, number[]>([
      ['1 51301', [1012, 1007]],
      ['1 51302', [1004, 1010, 1022, 1039, 1040, 1012, 1004]],
    ]),
)
