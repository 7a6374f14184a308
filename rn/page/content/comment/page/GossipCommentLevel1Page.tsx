/*
 * Joins useLevel1Page, which makes the store, loads it and listens to other pages, with
 * CommentLevel1View and the bar inside it. A comment sent from the bar goes through addComment,
 * which puts it in the store and scrolls the list to its top. GossipShareImage is mounted only
 * while the header data has a gossip.
 */
import { observer } from 'mobx-react-lite'
import { GossipCommentBar } from '@/page/content/comment/bar/GossipCommentBar'
import { GossipPanelCommentItem } from '@/page/content/comment/gossipRow/GossipPanelCommentItem'
import { CommentLevel1View } from '@/page/content/comment/page/CommentLevel1View'
import { trackSent } from '@/page/content/comment/page/trackSent'
import { useLevel1Page } from '@/page/content/comment/page/useLevel1Page'
import { GossipCommentLv1Store } from '@/page/content/comment/store/GossipCommentLv1Store'
import { GossipShareImage } from '@/page/content/gossip/share/GossipShareImage'

/** All comments on an anonymous post, on a page of their own. */
const GossipCommentLevel1Page = observer(function GossipCommentLevel1Page() {
  // The hook calls this factory in a useState initializer, so a new arrow function at each render
  // makes no second store.
  const { lv1Store, addComment, view } = useLevel1Page(() => new GossipCommentLv1Store())
  const { gossip } = lv1Store.headerData
  return (
    <>
      <CommentLevel1View {...view} Row={GossipPanelCommentItem}>
        <GossipCommentBar
          store={lv1Store}
          gid={lv1Store.query.id ?? ''}
          addComment={addComment}
          refresh={lv1Store.refresh}
          onSent={(...sent) => trackSent(lv1Store, ...sent)}
        />
      </CommentLevel1View>
      {gossip ? <GossipShareImage gossip={gossip} /> : null}
    </>
  )
})

export default GossipCommentLevel1Page
