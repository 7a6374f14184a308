import { PersonAvatar } from '@/components/avatar/PersonAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import type { Theme, ThemeTokens } from '@/core/theme/Theme'

/** The frame of a comment: the author's picture, and all else in a column beside it. */
export const { CommentRow, CommentFace, CommentColumn, VoteNote } = makeParts(tokens => ({
  CommentRow: view({
    flexDirection: 'row',
    gap: 8,
    paddingTop: 12,
    paddingBottom: 4,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  // Beside it stand all answers, which lead elsewhere.
  CommentFace: part(PersonAvatar, { alignSelf: 'flex-start' }),
  CommentColumn: view({ flex: 1 }),
  VoteNote: text(
    {
      alignSelf: 'flex-start',
      minHeight: 14,
      marginVertical: 4,
      paddingHorizontal: 4,
      borderRadius: 3,
      overflow: 'hidden',
      fontSize: 10,
      lineHeight: 14,
      color: tokens['common-secondary'],
      backgroundColor: tokens['tag-gray-bg'],
    },
    { ground: (token: keyof ThemeTokens) => ({ backgroundColor: tokens[token] }) },
  ),
}))

/** Of what comments say on pages with a reducer store. */
export const reducerTextColor = ({ isDark, tokens }: Theme) => (isDark ? tokens['common-primary'] : '#222222')
