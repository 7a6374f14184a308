/*
 * Draws the row that opens and closes the folded comments. The state lives in the fold store: the
 * first press fetches and then expands, and later ones only switch between open and closed.
 */
import { observer } from 'mobx-react-lite'
import { Spin } from '@/components/loader/Spin'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { FoldedCommentStore } from '@/page/content/comment/store/FoldedCommentStore'
import { type CommentedContent, folded } from '@/page/content/feed/detail/comments/CommentedContent'

interface Props {
  foldStore: FoldedCommentStore
  content: CommentedContent
}

const { Entry, Words } = makeParts(tokens => ({
  Entry: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 44,
    backgroundColor: tokens['bg-card'],
  }),
  Words: text({ fontSize: 13, color: tokens['common-secondary'] }),
}))

/** Leads to the comments that the server folds away, and closes them again. */
export const FoldEntry = observer(function FoldEntry({ foldStore, content }: Props) {
  const { foldExpanded, foldedLoadMoreStatus } = foldStore
  // The same status covers further folded pages, so the entry cannot be closed while one of them
  // loads.
  const isLoading = foldedLoadMoreStatus === 'fetching'
  const toggle = async () => {
    if (foldExpanded) return foldStore.collapse()
    // What was loaded once is shown again without a request.
    if (foldStore.foldedLoaded) return foldStore.setFoldExpanded(true)
    try {
      // Expands only after the fetch has given a truthy result. When it throws, the entry stays
      // closed and the error becomes a toast.
      if (await foldStore.fetchFoldedComments(folded(content))) foldStore.setFoldExpanded(true)
    } catch (error) {
      toast_error_handler(error)
    }
  }
  return (
    <Entry disabled={isLoading} onPress={toggle}>
      {isLoading ? <Spin iconStyle={spinner} /> : null}
      <Words>{foldExpanded ? '收起被折叠的评论' : '部分评论已被折叠，点击查看'}</Words>
    </Entry>
  )
})

/**
 * Stands below the component but is read only when it renders, by which time the whole module has
 * run.
 */
const spinner = { width: 14, height: 14 }
