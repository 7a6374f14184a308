/*
 * Draws the foot of a list of answers from the state of the store: an invitation to write, a note
 * that some were filtered, or the loader of the next page. The three are tried in that order. The
 * store is read inside an observer, so the foot changes as loading goes on.
 */
import { observer } from 'mobx-react-lite'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import type { CommentLv2Store } from '@/page/content/comment/store/CommentLv2Store'
import quiet from '@/resource/kit/state/quiet.png'

interface Props {
  lv2Store: Pick<
    CommentLv2Store,
    'loaderStatus' | 'loadMoreStatus' | 'commentList' | 'more' | 'isAmbiguity' | 'loadMoreComments'
  >
  /** Begins an answer. */
  onWrite: () => void
}

const { Nobody, Picture, Words, Filtered } = makeParts(tokens => ({
  Nobody: touchable({ alignItems: 'center', paddingVertical: 40 }),
  Picture: image({ width: 140, height: 140 }),
  Words: text({ marginTop: 8, fontSize: 14, color: tokens['common-secondary'] }),
  Filtered: text({
    paddingVertical: 12,
    fontSize: 12,
    textAlign: 'center',
    color: tokens['common-tertiary'],
    backgroundColor: tokens['bg-card'],
  }),
}))

/** What follows the last answer that is loaded. */
export const AnswersEnd = observer(function AnswersEnd({ lv2Store, onWrite }: Props) {
  const { loaderStatus, loadMoreStatus, commentList, more, isAmbiguity, loadMoreComments } = lv2Store
  // An empty list counts only after a successful load. While the first load runs or once it has
  // failed, the list is empty too, and inviting a first comment would be premature.
  if (loaderStatus === 'success' && commentList.length === 0) {
    return (
      <Nobody activeOpacity={1} onPress={onWrite}>
        <Picture source={quiet} />
        <Words>发布首条评论，沙发就是你的了</Words>
      </Nobody>
    )
  }
  // As long as more is true the loader keeps this place, and with it the tap that tries a failed
  // page again.
  if (!more && isAmbiguity) return <Filtered>已过滤部分不当评论</Filtered>
  return <FooterLoader status={loadMoreStatus} onErrorClick={loadMoreComments} />
})
