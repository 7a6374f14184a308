import { vwv } from '@/components/scale/design750'

const side = 16
const gap = 8

/** Three of them fill a row. An exact third may be a hair too wide on the device, and the last one falls out of the row. */
export const offerCell = { side, gap, width: Math.floor((vwv(750) - 2 * side - 2 * gap) / 3) }
