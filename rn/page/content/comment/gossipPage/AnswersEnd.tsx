import { FooterLoader } from '@/components/loader/FooterLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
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

const { Empty, EmptyWords, End } = makeParts(tokens => ({
  Empty: touchable({ alignItems: 'center', paddingVertical: 30 }),
  EmptyWords: text({ fontSize: 14, color: tokens['common-tertiary'] }),
  End: text({
    paddingVertical: 12,
    fontSize: 12,
    textAlign: 'center',
    color: tokens['common-secondary'],
    backgroundColor: tokens['bg-card'],
  }),
}))

/** What follows the answers that are loaded. */
export function AnswersEnd({ answers, status, endText = '- 我是有底线的 -', onRetry, onWrite }: Props) {
  const { n = 0, lst = [], more, isAmbiguity } = answers
  if (n === 0 && lst.length === 0) {
    return (
      <Empty activeOpacity={1} onPress={onWrite}>
        <EmptyWords>暂无评论，来抢沙发</EmptyWords>
      </Empty>
    )
  }
  if (more || status !== 'idle') return <FooterLoader status={status} onErrorClick={onRetry} />
  const words = isAmbiguity ? '已过滤部分不当评论' : endText
  return <End>{words}</End>
}
