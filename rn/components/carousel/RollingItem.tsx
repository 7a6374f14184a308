/*
 * Draws one row of a roll: an optional picture and a single line of text, inside a touchable that
 * hands its press to the parent. It keeps no state: font size, centring and the press come in as
 * props, while the record may bring styles of its own.
 */
import { Dimensions, StyleSheet } from 'react-native'
import type { RollingRecord } from '@/components/carousel/VerticalRollingView'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

interface Props {
  item: RollingRecord
  fontSize: number
  centred: boolean
  onPress: () => void
}

/**
 * Read once at load, so the line height of the usual text does not follow later changes of the
 * window.
 */
const { width } = Dimensions.get('window')

const { Line, Row, Holder, Picture, Content } = makeParts(tokens => ({
  Line: touchable({ flex: 1, justifyContent: 'center' }, { centred: { alignItems: 'center' } }),
  Row: view({ flexDirection: 'row', alignItems: 'center', width: '90%' }, { centred: { justifyContent: 'center' } }),
  Holder: view({}),
  Picture: image({}),
  Content: text({ flexShrink: 1, color: tokens['common-primary'] }),
}))

// Each is replaced as a whole by the item's own.
const usual = StyleSheet.create({
  holder: { width: 24, height: 24, borderRadius: 12, backgroundColor: 'white' },
  picture: { width: 24, height: 24, borderRadius: 12 },
  // Beside the usual picture it stands in the middle.
  content: { alignSelf: 'flex-start', marginTop: 5, marginLeft: 8, lineHeight: 0.04 * width },
})

/**
 * An empty `uri` draws neither picture nor holder. A given `content_style` drops `fontSize` too:
 * with `{ color: 'red' }` neither the passed size nor the usual margins remain.
 */
export const RollingItem = ({
  item: { uri, img_style, content, content_style },
  fontSize,
  centred,
  onPress,
}: Props) => (
  <Line centred={centred} activeOpacity={0.8} onPress={onPress}>
    <Row centred={centred}>
      {uri ? (
        <Holder style={img_style ?? usual.holder}>
          <Picture source={{ uri }} style={img_style ?? usual.picture} />
        </Holder>
      ) : null}
      <Content numberOfLines={1} style={content_style ?? [usual.content, { fontSize }]}>
        {content}
      </Content>
    </Row>
  </Line>
)
