import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

interface Props {
  /** "button" for the newer control, with the touch area below; "corner" for the same at the edge of a notice. */
  control?: 'panel' | 'button' | 'corner'
  /** The author's line below the name is not empty. */
  hasDesc?: boolean
  /** Of `PostCard` in its newer design. */
  isV6?: boolean
  /** A line stands above the author. */
  hasNote?: boolean
  /** The control. */
  children: ReactNode
}

/** Of the newer control: larger than its icon. */
export const unwillTouchArea = {
  width: 41,
  height: 41,
  paddingHorizontal: 14,
  paddingVertical: 17,
  marginRight: -14,
  alignItems: 'flex-end',
  justifyContent: 'center',
} as const

const { Place } = makeParts(() => ({
  Place: view(
    { position: 'absolute', zIndex: 1 },
    { top: (top: number) => ({ top }), right: (right: number) => ({ right }) },
  ),
}))

const topOfPanel = ({ hasDesc, isV6, hasNote }: Partial<Props>) => {
  if (!isV6) return hasDesc ? -10 : -2
  if (hasNote) return -14.5
  return hasDesc ? -7 : 2.5
}

/** Where the not-interested control stands in a card: over its upper right corner. */
export function CardUnwill({ control = 'panel', children, ...card }: Props) {
  const place = { panel: [topOfPanel(card), 6.5], button: [-10, 28], corner: [-17, 0] }[control]
  return (
    <Place top={place[0]} right={place[1]}>
      {children}
    </Place>
  )
}
