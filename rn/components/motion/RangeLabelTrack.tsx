/*
 * Draws a thin line in the border colour and, after it, whatever the owner's render function
 * returns. As the component is memoised, a function with a new identity makes it draw again.
 */
import { memo, type ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

interface Props {
  renderRangeLabel?: () => ReactNode
}

const { Track, Line } = makeParts(tokens => ({
  Track: view({ position: 'relative', flex: 1, height: 2 }),
  Line: view({ flex: 1, borderRadius: 1.5, backgroundColor: tokens['common-border'] }),
}))

/** What the thumbs of a range slider run on. */
export const RangeLabelTrack = memo(function RangeLabelTrack({ renderRangeLabel }: Props) {
  return (
    <Track>
      <Line />
      {renderRangeLabel?.()}
    </Track>
  )
})
