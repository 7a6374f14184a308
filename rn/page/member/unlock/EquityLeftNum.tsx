import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { memberColor } from '@/styles/member/memberColor'

/** 100000 are "10.0万". */
export const formatEquityLeft = (count = 0) =>
  count < 100_000 ? count : `${(Math.round(count / 1000) / 10).toFixed(1)}万`

export const { EquityNumStyle } = makeParts(() => ({
  EquityNumStyle: text({ fontSize: 22, lineHeight: 30, fontWeight: '600', color: memberColor.champagne }),
}))

/** How much of a right is left, on dark ground. */
export const EquityLeftNum = ({ left = 0 }: { left?: number }) => (
  <EquityNumStyle>{formatEquityLeft(left)}</EquityNumStyle>
)
