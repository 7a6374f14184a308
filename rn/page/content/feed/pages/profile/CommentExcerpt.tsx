/*
 * Draws a comment as a row that can be tapped: the author's avatar, if there is one, and the
 * formatted text beside it. The caller sets the width and decides what a tap does.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { CardText } from '@/page/post/blocks/text/CardText'
import { formatCommentText } from '@/page/post/blocks/text/commentMarkup'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props {
  comment: CommentRecord
  width: number
  /**
   * Handed to the box and to the text alike, so a tap on plain words does the same as one beside
   * them.
   */
  onPress: () => void
}

const { Box, Avatar, Words } = makeParts(tokens => ({
  Box: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: 10,
    paddingVertical: 7,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: tokens['bg-page'],
  }),
  Avatar: netImage({ width: 20, height: 20, borderRadius: 10 }),
  Words: view({ flex: 1 }),
}))

/** The first comment under a post, in one line. */
export function CommentExcerpt({ comment, width, onPress }: Props) {
  const { tokens, isDark } = useTheme()
  const look = { color: tokens['common-primary'], fontSize: 14 }
  // A comment may lack `u`. Spreading it then yields `{ ktid: undefined }`, so the formatter still
  // gets an object, and the avatar is left out.
  const { u } = comment
  // Without its token a name leads nowhere.
  const author = u?.trackable_token ? u : { ...u, ktid: undefined }
  return (
    <Box accessibilityRole="none" activeOpacity={0.8} onPress={onPress} style={{ width }}>
      {u?.avatar ? <Avatar source={{ uri: u.avatar }} /> : null}
      <Words>
        <CardText
          text={formatCommentText({ ...comment, u: author }, look)}
          fontSize={14}
          textColor={isDark ? tokens['common-secondary'] : '#383A4C'}
          numberOfLines={1}
          onPress={onPress}
        />
      </Words>
    </Box>
  )
}
