import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text as textPart, touchable } from '@/components/parts/Part'

interface Props {
  onPress?: () => void
  icon?: ImageSourcePropType
  text: string
  textColor?: string
  style?: StyleProp<ViewStyle>
  topHasLine?: boolean
}

const { Block, Icon, Hint } = makeParts(tokens => ({
  Block: touchable(
    { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingTop: 4, paddingBottom: 16 },
    { topHasLine: { marginTop: 12 } },
  ),
  Icon: image({ width: 14, height: 14, marginRight: 4 }),
  Hint: textPart({ fontSize: 13, color: tokens['common-secondary'] }),
}))

/** Stands in a module that has nothing to show, and leads to where that changes. */
export const ContactEmptyBlockHintV6 = ({ onPress, icon, text, textColor, style, topHasLine }: Props) => (
  <Block activeOpacity={0.6} onPress={onPress} topHasLine={topHasLine} style={style}>
    {icon ? <Icon source={icon} /> : null}
    <Hint style={textColor ? { color: textColor } : undefined}>{text}</Hint>
  </Block>
)
