import type { PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

const { Row, Start } = makeParts(() => ({
  // What has no room falls into a second line, below its end.
  Row: view({
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'flex-start',
    flexShrink: 1,
    rowGap: 18,
    height: 18,
    overflow: 'hidden',
  }),
  // In a line of its own, a badge would be cut.
  Start: view({ width: 0, height: 18 }),
}))

/** Stand after a name. Those for which a long name leaves no room are not seen. */
export const NameBadges = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <Row style={style}>
    <Start />
    {children}
  </Row>
)
