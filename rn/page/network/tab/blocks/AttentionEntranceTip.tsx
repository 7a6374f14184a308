import { useWindowDimensions } from 'react-native'
import { TooltipBubble } from '@/components/overlay/TooltipBubble'

interface Props {
  /** Of the entry that it points at, among so many of the same width. */
  place: number
  count: number
  onClose: () => void
}

/** On each side of the block, and of the bubble within it. */
const margin = 12

const atLeft = { alignSelf: 'flex-start', marginLeft: margin, marginBottom: margin } as const
const atRight = { alignSelf: 'flex-end', marginRight: margin, marginBottom: margin } as const

/** Says what special attention is good for, below the way there. */
export function AttentionEntranceTip({ place, count, onClose }: Props) {
  const entryWidth = (useWindowDimensions().width - 2 * margin) / count
  const isLeft = place < count / 2
  const entriesBefore = isLeft ? place : count - 1 - place
  return (
    <TooltipBubble
      tips="好友一有新动态，马上告诉你"
      position={isLeft ? 'topLeft' : 'topRight'}
      targetWidth={(2 * entriesBefore + 1) * entryWidth - 2 * margin}
      onClose={onClose}
      containerStyle={isLeft ? atLeft : atRight}
    />
  )
}
