/*
 * Draws a short text between two hairlines, centred in one row. It is drawn again only when a prop
 * or the theme changes, so a style object made anew at each drawing defeats the `memo`.
 */
import { memo } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  /**
   * Goes to the row around the lines and the text, not to the text.
   */
  style?: StyleProp<ViewStyle>
  /**
   * Only a missing text brings the slogan; an empty one is kept.
   */
  text?: string
}

const { Row, Line, Slogan } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 16,
    backgroundColor: tokens['bg-page'],
  }),
  Line: view({ width: 20, height: StyleSheet.hairlineWidth, backgroundColor: tokens['common-border'] }),
  Slogan: text({ marginHorizontal: 8, fontSize: 10, color: tokens['common-tertiary'] }),
}))

/** The app's slogan at the end of a page. */
export const SloganFooter = memo(function SloganFooter({ style, text = '栖栖·成就职业梦想' }: Props) {
  return (
    <Row style={style}>
      <Line />
      <Slogan>{text}</Slogan>
      <Line />
    </Row>
  )
})
