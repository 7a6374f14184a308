/*
 * Draws a slanted gradient whose three colours are looked up by the mem_id of the selected
 * membership.
 */
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'

type Colors = readonly [string, string, string]

const business: Colors = ['#33231B', '#0D0B08', '#362E24']
const recruitment: Colors = ['#24314A', '#0D1420', '#243336']

/** By the kind of membership. */
export const BACKGROUND_MAP: Partial<Record<number, Colors>> = {
  2: business,
  9: business,
  11: business,
  12: business,
  3: ['#1B2033', '#0D0B08', '#202430'],
  5: recruitment,
  13: recruitment,
  8: ['#24274A', '#0D0E20', '#242536'],
}

/**
 * Ends vwv(240) above the lower edge of its parent; in the Backdrop of VipCenter that leaves a
 * height of BAR_HEIGHT + 90.
 */
const { Ground } = makeParts(() => ({
  Ground: part(AngleGradient, { position: 'absolute', top: 0, left: 0, right: 0, bottom: vwv(240) }),
}))

/**
 * One stop for each of the three colours, so Colors and this list must keep the same length.
 */
const locations = [0.01, 0.52, 0.99]
const start = { x: 0, y: 0 }
const end = { x: 1.1, y: 1 }

/** Behind the cards, in the colours of the one in front. */
export function VipCardBackground() {
  // Without a selection id 2 stands in and gives the business colours; an id that the map lacks,
  // such as 7, ends with the same ones.
  const { mem_id = 2 } = useIOSPay().select_mem_info ?? {}
  return <Ground colors={BACKGROUND_MAP[mem_id] ?? business} locations={locations} start={start} end={end} />
}
