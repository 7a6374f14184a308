import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  time?: string
  /** Below 0 nobody has counted. */
  views?: number
  style?: StyleProp<ViewStyle>
}

const { Row, Note } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
  Note: text({ fontSize: 13, lineHeight: 18, color: tokens['common-tertiary'] }),
}))

/** When a post was submitted and how often it was read, in the place of its author, who knows himself. */
export const SubmittedPostLine = ({ time, views, style }: Props) => (
  <Row style={style}>
    <Note>{time}</Note>
    {views === undefined ? null : <Note>{views < 0 ? '未统计阅读数' : `${views}次阅读`}</Note>}
  </Row>
)
