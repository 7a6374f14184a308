import { memo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

const { Bar } = makeParts(tokens => ({
  Bar: view({ height: 2, borderRadius: 2, backgroundColor: tokens['common-primary'] }),
}))

/** Marks what is chosen, as wide as its place. */
export const IndicatorBar = memo(() => <Bar />)
IndicatorBar.displayName = 'IndicatorBar'
