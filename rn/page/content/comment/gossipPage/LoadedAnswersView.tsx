import { type ReactElement, type ReactNode, useCallback } from 'react'
import type { KTFlatListProps } from '@/components/list/KTFlatList'
import type { LoadStatus } from '@/core/list/LoadStatus'
import type { Answers } from '@/page/content/comment/gossipPage/Answers'
import { AnswersEnd } from '@/page/content/comment/gossipPage/AnswersEnd'
import type { AnswersLoading } from '@/page/content/comment/gossipPage/answersSlice'
import { AnswersView } from '@/page/content/comment/page/AnswersView'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props {
  data: Answers | null
  loading: AnswersLoading
  /** Draws the comment that is answered, or one of its answers. The same function each time. */
  drawComment: (comment: CommentRecord, isSource: boolean) => ReactElement
  /** Of the title bar: "back", or that which closes a panel. */
  icon?: string
  endText?: string
  listProps?: Pick<KTFlatListProps<CommentRecord>, 'listRef'>
  /** Loads the first page or the next, again after a failure. */
  onLoad: () => void
  /** Begins an answer. */
  onWrite: () => void
  /** The input. */
  children: ReactNode
}

const statuses: Record<AnswersLoading['global'], LoadStatus> = { idle: 'success', loading: 'loading', error: 'error' }
const none: CommentRecord[] = []

/** A comment and its answers as the reducers of their page keep them, whatever the comment is on. */
export function LoadedAnswersView({ data, loading, drawComment, endText, onLoad, onWrite, ...frame }: Props) {
  const { n = 0, src_comment, lst = none, more } = data ?? {}
  const drawAnswer = useCallback(({ item }: { item: CommentRecord }) => drawComment(item, false), [drawComment])
  const title = n > 0 ? `${n}条回复` : '暂无回复'
  return (
    <AnswersView
      {...frame}
      title={loading.global === 'idle' ? title : ''}
      loaderStatus={statuses[loading.global]}
      loaderErrorTitle={loading.reason}
      onErrorClick={onLoad}
      head={src_comment ? drawComment(src_comment, true) : null}
      answers={lst}
      isEmpty={n === 0 && lst.length === 0}
      renderItem={drawAnswer}
      // What has failed waits for a tap.
      onEndReached={() => more && loading.comment === 'idle' && onLoad()}
      end={
        <AnswersEnd
          answers={data ?? {}}
          status={loading.comment}
          endText={endText}
          onRetry={onLoad}
          onWrite={onWrite}
        />
      }
    />
  )
}
