import type { CellRendererProps } from 'react-native'
import { View } from 'react-native'

/** Holds a row. In a hidden pane a row is told that it has no size; it keeps the one that it had. */
export const SteadyCell = <Item,>({ onLayout, item, index, cellKey, ...view }: CellRendererProps<Item>) => (
  <View
    {...view}
    onLayout={event => {
      const { width, height } = event.nativeEvent.layout
      if (width > 0 || height > 0) onLayout?.(event)
    }}
  />
)
