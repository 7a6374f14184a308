/*
 * Writes one line of small print behind an icon. A given `text` is shown as it stands; otherwise
 * the line is built from the two fields of `profession_tag`. `hot` fills in for an `icon` that is
 * absent or empty.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import hot from '@/resource/feed/mark/hot.png'

interface Props {
  profession_tag?: { tag_value?: string; tag_name?: string } | null
  /** In the place of the profession's own line. */
  text?: string
  /** The icon's address. */
  icon?: string
  style?: StyleProp<ViewStyle>
}

const { Row, Icon, Label } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', marginBottom: 16 }),
  Icon: image({ width: 12, height: 12.5 }),
  Label: text({
    flexShrink: 1,
    marginLeft: 4,
    fontSize: 12,
    fontWeight: '400',
    fontFamily: 'PingFangSC-Regular',
    color: isDark ? tokens['common-tertiary'] : '#AFB1BD',
  }),
}))

/** Names what a profession is talking about. */
export function ProfessionHotRow({ profession_tag, text, icon, style }: Props) {
  // Either of the two is enough: a row with `text` needs no profession.
  if (!profession_tag && !text) return null
  // With `tag_value` 'A' and no `tag_name` the line reads `A·热议`, not `A·undefined热议`.
  const { tag_value = '', tag_name = '' } = profession_tag ?? {}
  return (
    <Row style={style}>
      <Icon source={icon ? { uri: icon } : hot} resizeMode="contain" />
      <Label numberOfLines={1}>{text || `${tag_value}·${tag_name}热议`}</Label>
    </Row>
  )
}
