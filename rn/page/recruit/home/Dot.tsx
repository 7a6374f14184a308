/*
 * Draws a small red dot with a ring in the card colour, placed at the right edge for type
 * 'recruitor' and otherwise from the middle of the tab: a width of 80 gives left = 80 / 2 + 18 =
 * 58. The caller's style comes last and can override the position.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { type PlacedMark, TAB_WIDTH } from '@/page/recruit/home/LargeBadge'

const { Frame, Red } = makeParts(tokens => ({
  Frame: view({ position: 'absolute', borderWidth: 1.5, borderRadius: 5, borderColor: tokens['bg-card'] }),
  Red: view({ width: 8, height: 8, borderRadius: 4, backgroundColor: '#FF4D3C' }),
}))

/** Over an icon: something is new there. */
export const Dot = ({ tabWidth = TAB_WIDTH, type, style }: PlacedMark) => (
  <Frame style={[type === 'recruitor' ? { top: 0, right: -5 } : { top: -6, left: tabWidth / 2 + 18 }, style]}>
    <Red />
  </Frame>
)
