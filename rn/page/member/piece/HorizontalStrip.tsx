/*
 * Wraps its children in a horizontal scroll view without a scrollbar, where flexGrow 0 keeps it
 * from taking up the free space of its parent.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

const { Strip } = makeParts(() => ({ Strip: scrollView({ flexGrow: 0, paddingHorizontal: scaleSize(40) }) }))

/** Lays anything side by side, however wide. */
export const HorizontalStrip = ({ children }: { children?: ReactNode }) => (
  <Strip horizontal showsHorizontalScrollIndicator={false}>
    {children}
  </Strip>
)
