/*
 * Draws a sentence with the direction's name in the middle and a cross at the end of the row. It
 * keeps no state: the cross only reports an empty text, and whoever owns the filter has to clear
 * it and take the banner away.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface CompanyDirectionBannerProps {
  /**
   * When it is missing, the two fixed pieces of the sentence stand next to each other.
   */
  mjs_name?: string
  /** With an empty text: the employees of all directions. */
  onChange?: (mjs: string) => void
  wrapper_style?: StyleProp<ViewStyle>
}

/**
 * The name alone may shrink and is held to one line, so a long one is cut while the words around
 * it and the cross keep their size. The automatic margin pushes the cross to the far end.
 */
const { Row, Words, Name, Close } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingLeft: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Words: text({ fontSize: 13, color: tokens['common-secondary'] }),
  Name: text({ flexShrink: 1, fontSize: 13, fontWeight: '500', color: tokens['common-blue'] }),
  Close: touchable({ justifyContent: 'center', height: 40, marginLeft: 'auto', paddingHorizontal: 16 }),
}))

/** Says that the employees of one direction are shown. */
export function CompanyDirectionBanner({ mjs_name = '', onChange, wrapper_style }: CompanyDirectionBannerProps) {
  // Needed besides the parts because the icon takes its colour as a prop.
  const { tokens } = useTheme()
  return (
    <Row style={wrapper_style}>
      <Words>已展示该公司</Words>
      <Name numberOfLines={1}>{mjs_name}</Name>
      <Words>方向员工结果</Words>
      <Close accessibilityLabel="显示全部员工" onPress={() => onChange?.('')}>
        <IconPicture kind="close" size={12} color={tokens['common-tertiary']} />
      </Close>
    </Row>
  )
}
