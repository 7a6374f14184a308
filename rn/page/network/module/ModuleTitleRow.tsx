import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'

interface Props {
  text?: string
  /** What stands at the other end. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  isUIV7?: boolean
  /** Where the other end leads: who taps the title means the same. */
  onPress?: () => void
}

const { Row, Title } = makeParts((tokens, isDark) => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 20 }),
  Title: text(
    { flexShrink: 1, fontSize: 15, color: isDark ? tokens['common-primary'] : '#0F0E2C' },
    { isUIV7: { fontSize: 14, fontWeight: '500', color: tokens['common-primary'] } },
  ),
}))

/** The title of a block of the network tab. */
export default function ModuleTitleRow({ text, children, style, textStyle, isUIV7, onPress }: Props) {
  return (
    <Row
      accessibilityRole="none"
      disabled={!onPress}
      activeOpacity={1}
      hitSlop={12}
      pressThrottle={500}
      style={style}
      onPress={onPress}
    >
      <Title numberOfLines={1} isUIV7={isUIV7} style={textStyle}>
        {text}
      </Title>
      {children}
    </Row>
  )
}
