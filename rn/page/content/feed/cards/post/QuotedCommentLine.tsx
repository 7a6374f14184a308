/*
 * Draws a comment as a quote mark icon beside its text, which is put in quotation marks and cut
 * after two lines. Without onPress the row is disabled.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import quotes from '@/resource/feed/post/quotes.png'

interface Props {
  /**
   * A missing copy_text counts as empty, so the quotation marks are still drawn, with nothing
   * between them.
   */
  comment: { copy_text?: string }
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * flexShrink lets long words wrap in the room beside the icon instead of running out of the row.
 */
const { Line, Icon, Words } = makeParts(tokens => ({
  Line: touchable({ flexDirection: 'row', marginTop: 12 }),
  Icon: image({ width: 30, height: 22 }),
  Words: text({ flexShrink: 1, marginLeft: 4, fontSize: 14, lineHeight: 21, color: tokens['common-secondary'] }),
}))

/** What somebody has said about a post, under it. */
export function QuotedCommentLine({ comment, onPress, style }: Props) {
  const { tokens } = useTheme()
  return (
    <Line activeOpacity={1} disabled={!onPress} onPress={onPress} style={style}>
      <Icon source={quotes} resizeMode="contain" tintColor={tokens['common-disabled']} />
      <Words numberOfLines={2}>{`“${comment.copy_text ?? ''}”`}</Words>
    </Line>
  )
}
