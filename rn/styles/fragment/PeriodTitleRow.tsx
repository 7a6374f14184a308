/*
 * Lays out an optional icon, a title and an optional period in one row. Without a title nothing is
 * drawn, not even the icon. The period needs show_desc to be exactly the number 1, so true or '1'
 * does not bring it up.
 */
import { Image, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

interface Props {
  text?: string
  text_style?: StyleProp<TextStyle>
  /** An address. Its style gives it its size. */
  icon?: string
  icon_style?: StyleProp<ImageStyle>
  /** 1 adds the period that a yearly ranking covers. */
  show_desc?: number
  wrapper_style?: StyleProp<ViewStyle>
}

/**
 * Only the title may shrink, so a long one is cut short before it pushes the period out of the
 * row.
 */
const { Row, Title, Period } = makeParts(() => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 4, height: 20 }),
  Title: text({ flexShrink: 1, fontSize: 15, fontWeight: '500', color: color.gray_900 }),
  Period: text({ fontSize: 12, lineHeight: 16, color: color.gray_700 }),
}))

/** The title of a ranking. */
export const PeriodTitleRow = ({ text, text_style, icon, icon_style, show_desc, wrapper_style }: Props) =>
  text ? (
    <Row style={wrapper_style}>
      {icon ? <Image source={{ uri: icon }} resizeMethod="resize" style={icon_style} /> : null}
      <Title numberOfLines={1} style={text_style}>
        {text}
      </Title>
      {show_desc === 1 ? <Period>(1月1日-11月12日)</Period> : null}
    </Row>
  ) : null

export default PeriodTitleRow
