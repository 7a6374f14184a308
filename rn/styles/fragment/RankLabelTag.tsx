/*
 * Draws a tag with a picture and one line of text, or nothing when the text is missing or empty.
 * The parts are exported as well, so other code can build the same tag.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import listed from '@/resource/fragment/listed.png'

interface Props {
  text?: string
  /**
   * Without it the tag is still drawn, but disabled.
   */
  clickCallback?: () => void
  style?: StyleProp<ViewStyle>
  content_style?: StyleProp<TextStyle>
}

/**
 * The automatic right margin keeps the tag as narrow as its content in a column, and RankText
 * shrinks once maxWidth is reached.
 */
export const RankLabelStyles = makeParts(() => ({
  RankWrapper: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    marginRight: 'auto',
    borderRadius: 4,
    backgroundColor: '#fff7f0',
  }),
  RankIcon: image({ width: 47.5, height: 20 }),
  RankText: text({ flexShrink: 1, marginHorizontal: 4, fontSize: 12, color: '#8c411c' }),
}))

const { RankWrapper, RankIcon, RankText } = RankLabelStyles

/** The list that somebody or something stands in. */
export const RankLabelTag = ({ text, clickCallback, style, content_style }: Props) =>
  text ? (
    <RankWrapper hitSlop={12} disabled={!clickCallback} onPress={clickCallback} style={style}>
      <RankIcon source={listed} aria-hidden />
      <RankText numberOfLines={1} style={content_style}>
        {text}
      </RankText>
    </RankWrapper>
  ) : null

export default RankLabelTag
