/*
 * Writes a post's reads as a number followed by `浏览`. A count that is missing, zero or below draws
 * no row, so an unread post shows nothing.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  count?: number
  viewStyle?: StyleProp<ViewStyle>
}

const { Row, Count } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', marginLeft: 8 }),
  Count: text({ fontSize: 12, color: tokens['common-secondary'] }),
}))

/** How often a post was read. */
export const ViewCountRow = ({ count = 0, viewStyle }: Props) =>
  count > 0 ? (
    <Row style={viewStyle}>
      <Count>{`${count}浏览`}</Count>
    </Row>
  ) : null
