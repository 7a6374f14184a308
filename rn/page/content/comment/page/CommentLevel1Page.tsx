import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import type { FlatList } from 'react-native'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { FeedCommentBar } from '@/page/content/comment/bar/FeedCommentBar'
import { CommentLevel1View } from '@/page/content/comment/page/CommentLevel1View'
import { useLevel1Page } from '@/page/content/comment/page/useLevel1Page'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import type { CommentSendInput } from '@/page/content/comment/record/CommentSendInput'
import type { ReplyTarget } from '@/page/content/comment/store/CommentHost'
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
      <CommentLevel1View lv1Store={lv1Store} listRef={list} onRetry={initData} onWrite={openKeyboard}>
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

function trackSent(
  { query, currentUserType, srcPingArgs }: CommentLv1Store,
  { pic_ids, auto_spread }: CommentSendInput,
  target: ReplyTarget | null,
) {
  trackEvent('feed_comment_success', {
    fid: query.id,
    fr: query.fr ?? query.from,
    extra_tab: query.extra_tab,
    identity: currentUserType,
    picture: pic_ids ? 1 : 0,
    forword: auto_spread,
    ...srcPingArgs,
    ...(target?.isLv2 ? { lv1_cid: target.cidLv1, lv2_cid: target.id } : target && { lv1_cid: target.id }),
  })
}

export default CommentLevel1Page
