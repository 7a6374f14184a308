/*
 * Joins the general view of comments with the input for posts and articles, both working on one
 * store. The hook supplies that store, the way to add a comment and the props of the view. The
 * input asks the store whether it may open, adds or refreshes through it, and has each sent
 * comment tracked.
 */
import { observer } from 'mobx-react-lite'
import { FeedCommentBar } from '@/page/content/comment/bar/FeedCommentBar'
import { CommentLevel1View } from '@/page/content/comment/page/CommentLevel1View'
import { trackSent } from '@/page/content/comment/page/trackSent'
import { useLevel1Page } from '@/page/content/comment/page/useLevel1Page'
import { CommentLevel1Item } from '@/page/content/comment/row/CommentLevel1Item'
import { CommentLv1Store } from '@/page/content/comment/store/CommentLv1Store'
import { FeedShotShare } from '@/page/post/share/FeedShotShare'

/** All comments on a post or an article, on a page of their own. */
const CommentLevel1Page = observer(function CommentLevel1Page() {
  // Hands over a function, since a store created right here would be built anew on every render.
  const { lv1Store, addComment, view } = useLevel1Page(() => new CommentLv1Store())
  return (
    <>
      <CommentLevel1View {...view} Row={CommentLevel1Item}>
        <FeedCommentBar
          store={lv1Store}
          fid={lv1Store.query.id ?? ''}
          beforeInputPress={lv1Store.beforeInputPress}
          addComment={addComment}
          refresh={lv1Store.refresh}
          onSent={(...sent) => trackSent(lv1Store, ...sent)}
        />
      </CommentLevel1View>
      <FeedShotShare feed={lv1Store.feed} />
    </>
  )
})

export default CommentLevel1Page
