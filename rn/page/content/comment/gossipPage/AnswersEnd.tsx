/*
 * Draws what stands below the loaded answers: an invitation to write if there are none, otherwise
 * a loader or a closing line. It keeps no state and chooses by the count, the list, `more` and the
 * loading status it is given.
 */
import { FooterLoader } from '@/components/loader/FooterLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { ifIphoneX } from '@/core/device/screen'
import type { Answers } from '@/page/content/comment/gossipPage/Answers'
import type { AnswersLoading } from '@/page/content/comment/gossipPage/answersSlice'

interface Props {
  answers: Answers
  status: AnswersLoading['comment']
  /** What the last answer is followed by. */
  endText?: string
  onRetry: () => void
  /** Begins an answer. */
  onWrite: () => void
}

const { Empty, EmptyWords, End, EndWords } = makeParts(tokens => ({
  Empty: touchable({ alignItems: 'center', paddingVertical: 30 }),
  EmptyWords: text({ fontSize: 14, color: tokens['common-tertiary'] }),
  End: view({ paddingBottom: ifIphoneX(98, 64), backgroundColor: tokens['bg-card'] }),
  EndWords: text({ paddingVertical: 12, fontSize: 12, textAlign: 'center', color: tokens['common-secondary'] }),
}))

/** What follows the answers that are loaded. */
export function AnswersEnd({ answers, status, endText = '- 我是有底线的 -', onRetry, onWrite }: Props) {
  const { n = 0, lst = [], more, isAmbiguity } = answers
  // Both have to be empty. With `n` at 3 and no rows loaded the footer is drawn instead, which can
  // show the loading status and offer a retry.
  if (n === 0 && lst.length === 0) {
    return (
      <Empty activeOpacity={1} onPress={onWrite}>
        <EmptyWords>暂无评论，来抢沙发</EmptyWords>
      </Empty>
    )
  }
  // Seen only when `more` is falsy and the status is idle. The note on filtered answers goes
  // before the caller's `endText`.
  const words = isAmbiguity ? '已过滤部分不当评论' : endText
  return (
    <End>
      {more || status !== 'idle' ? (
        <FooterLoader status={status} onErrorClick={onRetry} wrapperStyle={inBox} />
      ) : (
        <EndWords>{words}</EndWords>
      )}
    </End>
  )
}

const inBox = { marginBottom: 0 }
