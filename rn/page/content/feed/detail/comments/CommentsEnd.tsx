import { observer } from 'mobx-react-lite'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import type { FeedDetailCommentStore } from '@/page/content/comment/store/FeedDetailCommentStore'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'

interface Props {
  detailStore: Pick<FeedDetailStore, 'headerLoaderStatus'>
  commentStore: FeedDetailCommentStore
  onRetry: () => void
  /** Asks for the next page. */
  fetchMore: () => void
  /** Begins a comment. */
  onWrite: () => void
}

const { Nobody, Words, Filtered } = makeParts(tokens => ({
  Nobody: touchable({ alignItems: 'center', paddingVertical: 40, backgroundColor: tokens['bg-card'] }),
  Words: text({ fontSize: 14, color: tokens['common-secondary'] }),
  Filtered: text({
    paddingVertical: 12,
    fontSize: 12,
    textAlign: 'center',
    color: tokens['common-tertiary'],
    backgroundColor: tokens['bg-card'],
  }),
}))

const foldedEnds = { init: 'idle', success: 'idle', fetching: 'loading', error: 'error' } as const

/** What follows the last comment that is loaded. */
export const CommentsEnd = observer(function CommentsEnd(props: Props) {
  const { detailStore, commentStore, onRetry, fetchMore, onWrite } = props
  const { commentLoaderStatus: status, commentList, more, isAmbiguity, hasFoldComment } = commentStore
  const { foldExpanded, foldedRemain, foldedLoadMoreStatus: folded } = commentStore
  if (status === 'fetching') return <FooterLoader status="loading" />
  // The post above may still be the copy that the page was opened with.
  const hasFailed = status === 'error' || detailStore.headerLoaderStatus === 'error'
  if (hasFailed) return <FooterLoader status="error" onErrorClick={onRetry} />
  if (more) return <FooterLoader status="idle" />
  if (foldExpanded && foldedRemain) return <FooterLoader status={foldedEnds[folded]} onErrorClick={fetchMore} />
  if (isAmbiguity) return <Filtered>已过滤部分不当评论</Filtered>
  if (commentList.length > 0 || hasFoldComment) return <FooterLoader status="empty" />
  return (
    <Nobody activeOpacity={1} onPress={onWrite}>
      <Words>发布首条评论，沙发就是你的了</Words>
    </Nobody>
  )
})
