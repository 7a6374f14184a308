/*
 * Draws up to three answers beneath a comment as short, folded texts, followed by a link to the
 * full list when the total exceeds what is drawn. A tap on an answer passes that answer on,
 * whereas a long press carries none, so the caller decides what it is about.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { useTheme } from '@/components/theme/useTheme'
import type { ThemeTokens } from '@/core/theme/Theme'
import { gossipAnswerText } from '@/page/content/comment/text/gossipCommentRuns'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props {
  comment: CommentRecord
  /** What an answer says, and of whom. */
  textOf?: (answer: CommentRecord, tokens: ThemeTokens) => string
  fontSize?: number
  onPress: (answer: CommentRecord) => void
  onLongPress: () => void
  onMore: () => void
}

const { Lines, More, MoreWords } = makeParts(tokens => ({
  Lines: view({ gap: 6, marginBottom: 8 }),
  More: touchable({ alignSelf: 'flex-start' }),
  MoreWords: text({ fontSize: 14, lineHeight: 20, color: tokens['common-link'] }),
}))

/**
 * With n = 5 and four answers at hand, three are drawn and the link names 5. With n = 3 and three
 * answers there is no link.
 */
const shownLines = 3

/** The first answers to a comment, told briefly, and the way to all of them. */
export function AnswerLines({ comment, textOf = gossipAnswerText, fontSize = 16, ...taps }: Props) {
  const { onPress, onLongPress, onMore } = taps
  const { cmt = [], n = 0 } = comment
  const { tokens } = useTheme()
  const answers = cmt.slice(0, shownLines)
  // Both must be empty: if n is 2 but no answers came along, the link still stands alone.
  if (answers.length === 0 && n === 0) return null
  return (
    <Lines>
      {answers.map(answer => (
        <MarkedText
          key={answer.id}
          text={textOf(answer, tokens)}
          fontSize={fontSize}
          textColor={tokens['common-secondary']}
          numberOfLines={3}
          truncationToken={{ text: '...' }}
          foldToken={{ text: ' ' }}
          onPress={() => onPress(answer)}
          onLongPress={onLongPress}
        />
      ))}
      {n > answers.length ? (
        <More accessibilityRole="link" onPress={onMore}>
          <MoreWords>{`查看全部${n}条回复`}</MoreWords>
        </More>
      ) : null}
    </Lines>
  )
}
