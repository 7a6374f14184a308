import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useReadNext } from '@/core/page/useReadNext'
import { useRecordPart } from '@/core/store/useRecordPart'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props {
  comment: CommentRecord
  onRead: () => void
  /** Within a row it needs room of its own around the answer. */
  isAnswer?: boolean
}

const { Light } = makeParts(tokens => ({
  Light: view(
    { position: 'absolute', inset: 0, backgroundColor: tokens['common-blue-bg'], pointerEvents: 'none' },
    { framed: { top: -6, left: -8, right: -8, borderRadius: 8 } },
  ),
}))

/** So long it takes to see what is new. */
const readAfter = 3000

/** The light behind a comment that arrived while the page is open. */
export const Unread = observer(function Unread({ comment, onRead, isAnswer = false }: Props) {
  const isLit = Boolean(useRecordPart(comment, ({ unread_sign }) => unread_sign))
  const read = useEffectEvent(onRead)
  useEffect(() => {
    if (!isLit) return
    const timer = setTimeout(read, readAfter)
    return () => clearTimeout(timer)
  }, [isLit])
  const light = useReadNext(isLit)
  return isLit ? (
    <Light ref={light} accessible accessibilityRole="image" accessibilityLabel="新评论" framed={isAnswer} />
  ) : null
})
