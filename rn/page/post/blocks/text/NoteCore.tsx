import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, view } from '@/components/parts/Part'
import { DrefRichText } from '@/components/richText/DrefRichText'

interface Props {
  /** The icon's address. */
  icon?: string
  text?: string
  style?: StyleProp<ViewStyle>
}

const { Row, Icon, Note } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', flex: 1 }),
  Icon: image({ width: 12, height: 12, marginRight: 4 }),
  Note: part(DrefRichText, {
    flexShrink: 1,
    fontSize: 12,
    fontFamily: 'PingFangSC-Regular',
    color: tokens['common-secondary'],
  }),
}))

/** A small line in the free width of a row. The icon keeps its place, also where there is none. */
export const NoteCore = ({ icon, text, style }: Props) => (
  <Row style={style}>
    <Icon source={{ uri: icon || undefined }} resizeMode="contain" />
    <Note text={text} numberOfLines={1} />
  </Row>
)

export default NoteCore
