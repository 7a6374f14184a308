/*
 * Swaps a card for an empty box of its last measured height once it is far from the screen, so the
 * column keeps its length.
 */
import { computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef, useState } from 'react'
import { View } from 'react-native'
import type { NearScreen } from '@/page/content/feed/pages/waterfall/NearScreen'

interface Props {
  near: NearScreen
  children: ReactNode
}

const nowhere = { y: 0, height: 0 }

/** Keeps the place of a card, and draws it while it is near the screen. */
export const ColumnCell = observer(function ColumnCell({ near, children }: Props) {
  const place = useRef(nowhere)
  // An unmeasured cell counts as near, or it could never be measured. The computed redraws the
  // cell only when the answer flips.
  const [isNear] = useState(() => computed(() => near.holds(place.current) || place.current === nowhere))
  const shown = isNear.get()
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        place.current = layout
      }}
      style={shown ? undefined : { height: place.current.height }}
    >
      {shown ? children : null}
    </View>
  )
})
