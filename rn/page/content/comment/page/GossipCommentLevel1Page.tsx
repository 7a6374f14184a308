import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import type { FlatList } from 'react-native'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { GossipCommentBar } from '@/page/content/comment/bar/GossipCommentBar'
import { GossipPanelCommentItem } from '@/page/content/comment/gossipRow/GossipPanelCommentItem'
import { CommentLevel1View } from '@/page/content/comment/page/CommentLevel1View'
import { trackSent } from '@/page/content/comment/page/trackSent'
import { useLevel1Page } from '@/page/content/comment/page/useLevel1Page'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { GossipCommentLv1Store } from '@/page/content/comment/store/GossipCommentLv1Store'
import { GossipShareImage } from '@/page/content/gossip/share/GossipShareImage'

function openComments({ req }: PageContextValue) {
  const store = new GossipCommentLv1Store()
  store.initFromRoute(req)
  return store
}

/** All comments on an anonymous post, on a page of their own. */
const GossipCommentLevel1Page = observer(function GossipCommentLevel1Page() {
  const context = usePageContext()
  const [lv1Store] = useState(() => openComments(context))
  const { initData, openKeyboard } = useLevel1Page(lv1Store)
  const list = useRef<FlatList<CommentRecord>>(null)

  const addComment = (comment: CommentRecord) => {
    lv1Store.addMyComment(comment)
    list.current?.scrollToOffset({ offset: 0 })
  }
  const { gossip } = lv1Store.headerData
  return (
    <>
      <CommentLevel1View
        lv1Store={lv1Store}
        Row={GossipPanelCommentItem}
        listRef={list}
        onRetry={initData}
        onWrite={openKeyboard}
      >
        <GossipCommentBar
          store={lv1Store}
          gid={lv1Store.query.id ?? ''}
          addComment={addComment}
          onSent={(input, target) => trackSent(lv1Store, input, target)}
        />
      </CommentLevel1View>
      {gossip ? <GossipShareImage gossip={gossip} /> : null}
    </>
  )
})

export default GossipCommentLevel1Page
