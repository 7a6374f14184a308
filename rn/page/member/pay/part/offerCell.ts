import { vwv } from '@/components/scale/design750'

const side = 16
const gap = 8

/** Three of them fill a row. */
export const offerCell = { side, gap, width: (vwv(750) - 2 * side - 2 * gap) / 3 }
