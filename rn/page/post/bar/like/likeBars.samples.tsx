/*
 * Sets up the like bars and their small parts in typical states for the sample pages. The helpers
 * build posts from a few shared counts, and the states differ by what they add to or leave out of
 * them. `CardBar` gives its bar a real store and the real like action, whereas many other handlers
 * only show a toast.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/components/button/Button'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { getActionBarData } from '@/page/post/actions/cardActions'
import { ActionBarCore } from '@/page/post/bar/ActionBarCore'
import { ActionBarStore } from '@/page/post/bar/like/ActionBarStore'
import { FeedActionBar } from '@/page/post/bar/like/FeedActionBar'
import { FeedActionBarClassic } from '@/page/post/bar/like/FeedActionBarClassic'
import { FirstLikeHint } from '@/page/post/bar/like/FirstLikeHint'
import { GossipLikeControl } from '@/page/post/bar/like/GossipLikeControl'
import { runClickLikeOption } from '@/page/post/bar/like/runClickLikeOption'
import { PlaceholderImage } from '@/page/post/bar/PlaceholderImage'
import { PostActionBar } from '@/page/post/bar/PostActionBar'
import type { ActionBarData, FeedItem } from '@/page/record/feed/FeedItem'
import { LIKE_TYPES_CONFIG } from '@/page/record/feed/likeTypes'

/**
 * Only what an offer needs in order to be drawn; these kinds carry no `click_pings`.
 */
const like_results = LIKE_TYPES_CONFIG.map(({ type, name, icon }) => ({ type, name, icon }))
/**
 * Returns a handler, so the toast comes at the press and not while the samples are being built.
 */
const say = (text: string) => () => toast(text)

/** Posts of the sample world, so that its API takes the likes. */
const post = (id: number, action_bar: ActionBarData, more: Partial<FeedItem> = {}): FeedItem => ({
  id,
  common: { action_bar },
  ...more,
})
const counts = { like_cnt: 128, comment_cnt: 36, share_cnt: 5 }
/**
 * `counts` alone makes a bar with a plain like; these two fields add the kinds to a long press.
 */
const kinds = { ...counts, enable_multi_like: 1, like_results }

/** A card with a store, as far as its bar knows. */
function CardBar({ feed, ...bar }: { feed: FeedItem; isV6?: boolean; isAlign?: boolean }) {
  const context = usePageContext()
  // Made once per mount from the post's data. A store made at each render would start from the
  // post again and forget what was tapped.
  const [store] = useState(() => new ActionBarStore(getActionBarData(feed)))
  return (
    <FeedActionBar
      {...bar}
      feed={feed}
      dataStore={store}
      onClickLike={() => runClickLikeOption({ data: feed, actionBarStore: store }, { context })}
      onClickComment={say('点了评论')}
      onClickShare={say('点了分享')}
    />
  )
}
CardBar.displayName = 'FeedActionBar'

function Hint() {
  // Zero hides the hint, and another number serves as its key. A press while 1 is shown makes it
  // 2, so React mounts a new hint that starts from the beginning.
  const [shown, show] = useState(0)
  return (
    <View style={{ paddingTop: 56, alignItems: 'flex-end' }}>
      {shown ? <FirstLikeHint key={shown} top={0} onEnd={() => show(0)} /> : null}
      <Button type="button_s_exact_gray_round" onClick={() => show(shown + 1)}>
        第一次点赞
      </Button>
    </View>
  )
}

/**
 * The classic bar takes the post's `common` as `data` beside the post itself.
 */
const classic = (feed: FeedItem) => ({ feed, data: feed.common })

const square = { width: 72, height: 72, borderRadius: 8 }

/**
 * The posts have different ids, so a like sent for one sample is not a like of another. The states
 * turn on few fields: without `isV6` a bar is drawn in its older form, `counts` without `kinds`
 * leaves a plain like, and the unsent post has id 0 and a `local_task_status`. The sample with the
 * host's popup passes `supportShowAttitude` and `like_results` but leaves `enable_multi_like` out.
 */
const samples: Samples[] = [
  samplesOf(CardBar, {
    长按选态度: { isV6: true, feed: post(51_301, kinds) },
    赞过牛: { isV6: true, feed: post(51_302, { ...kinds, liked: 1, selected_like_type: 2 }) },
    只能点赞: { isV6: true, feed: post(51_303, counts) },
    能私聊: { isV6: true, feed: post(51_304, { ...kinds, msg_ping: ['vornkelto://pingv2?event=im'] }) },
    没有人理: { isV6: true, isAlign: true, feed: post(51_305, {}) },
    旧版: { feed: post(51_306, { ...kinds, like_cnt: 12_345 }) },
    还没发出去: { isV6: true, feed: post(0, {}, { local_task_status: 2 }) },
  }),
  samplesOf(FeedActionBarClassic, {
    长按选态度: { isV6: true, ...classic(post(51_307, kinds)) },
    抢首评: {
      isV6: true,
      interaction_first: '1',
      ...classic(post(51_308, { like_cnt: 3 }, { config: { has_comments: 0 } })),
    },
    赞的样式: { ...classic(post(51_309, { ...counts, like_icon_type: 2 })) },
    宿主的态度弹窗: { supportShowAttitude: true, ...classic(post(51_310, { ...counts, like_results })) },
  }),
  samplesOf(PostActionBar, {
    长按选态度: { feed: post(51_311, kinds), onLike: say('点了赞'), onShare: say('点了分享') },
    赞过牛: { feed: post(51_312, { ...kinds, liked: 1, selected_like_type: 2 }), onLike: say('点了赞') },
  }),
  samplesOf(ActionBarCore, {
    平常: { data: counts, onLikePress: say('点了赞'), onCommentPress: say('点了评论'), onSharePress: say('点了分享') },
    赞过: { data: { ...counts, liked: 1 }, onLikePress: say('点了赞'), onCommentPress: say('点了评论') },
    好问题: { post: { is_job_qa: 1 }, onLikePress: say('点了赞'), onCommentPress: say('点了评论') },
  }),
  samplesOf(
    GossipLikeControl,
    { 平常: { gossip: { id: 1, likes: 12, mylike: 0 }, onLike: () => true } },
    { inline: true },
  ),
  samplesOf(
    PlaceholderImage,
    { 加载后: { url: '/api/pictures/post/51001/1.svg', style: square }, 没有地址: { style: square } },
    { inline: true },
  ),
  { name: 'FirstLikeHint', states: { 平常: <Hint /> } },
]
export default samples
