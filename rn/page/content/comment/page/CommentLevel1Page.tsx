import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import type { FlatList } from 'react-native'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { FeedCommentBar } from '@/page/content/comment/bar/FeedCommentBar'
import { CommentLevel1View } from '@/page/content/comment/page/CommentLevel1View'
import { trackSent } from '@/page/content/comment/page/trackSent'
import { useLevel1Page } from '@/page/content/comment/page/useLevel1Page'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { CommentLevel1Item } from '@/page/content/comment/row/CommentLevel1Item'
import { CommentLv1Store } from '@/page/content/comment/store/CommentLv1Store'
import { FeedShotShare } from '@/page/content/feed/pages/share/FeedShotShare'

function openComments({ req }: PageContextValue) {
  const store = new CommentLv1Store()
  store.initFromRoute(req)
  return store
}

/** All comments on a post or an article, on a page of their own. */
const CommentLevel1Page = observer(function CommentLevel1Page() {
  const context = usePageContext()
  const [lv1Store] = useState(() => openComments(context))
  const { initData, openKeyboard } = useLevel1Page(lv1Store)
  const list = useRef<FlatList<CommentRecord>>(null)

  const addComment = (comment: CommentRecord) => {
    lv1Store.addMyComment(comment)
    list.current?.scrollToOffset({ offset: 0 })
  }
  return (
    <>
      <CommentLevel1View
        lv1Store={lv1Store}
        Row={CommentLevel1Item}
        listRef={list}
        onRetry={initData}
        onWrite={openKeyboard}
      >
        <FeedCommentBar
          store={lv1Store}
          fid={lv1Store.query.id ?? ''}
          beforeInputPress={lv1Store.beforeInputPress}
          addComment={addComment}
          onSent={(input, target) => trackSent(lv1Store, input, target)}
        />
      </CommentLevel1View>
      <FeedShotShare feed={lv1Store.feed} />
    </>
  )
})

export default CommentLevel1Page
