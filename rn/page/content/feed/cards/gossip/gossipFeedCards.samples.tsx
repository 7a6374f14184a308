/*
 * Lists sample states for three gossip cards, all grown from one made-up post. The cards take
 * their props in different shapes, so `feed`, `host` and `column` each wrap a gossip for one of
 * them, and a state spreads the post with the few fields that set it apart.
 */
import { samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { GossipFeedCard } from '@/page/content/feed/cards/gossip/GossipFeedCard'
import { GossipHostCard } from '@/page/content/feed/cards/gossip/GossipHostCard'
import { GossipWaterfallCardView } from '@/page/content/feed/cards/gossip/GossipWaterfallCardView'
import type { Gossip } from '@/page/record/gossip/Gossip'

const post: Gossip = {
  id: 51309,
  egid: 'e51309',
  author_info: { name: '匿名用户', avatar: '/api/pictures/mask/51309.svg' },
  time: '2小时前',
  text: '面试官：“你怎么看待加班？”\n我：“用眼睛看，看完就走。”\n没过。但那天心情很好。',
  likes: 28764,
  cmts: 2130,
  spreads: 901,
  shareable: 1,
  unwill_v2: { items: [{ text: '不感兴趣', type: 1 }] },
}
const pics = [{ url: '/api/pictures/gossip/73004/5.svg', w: 1200, h: 1600 }]
const target = 'vornkelto://rct?component=GossipDetailPage&gid=51309'

/**
 * `config` is spread after `target`, so a state can add a flag such as `global_jump: 1` and could
 * also replace the target.
 */
const feed = (style44: Gossip, config = {}) => ({
  feedData: { id: 'gossip_51309', config: { target, ...config }, style44 },
  position: 0,
})
/**
 * The card gets the same gossip twice, under `data.style44` and as `styleData`, and both point to
 * one object.
 */
const host = (styleData: Gossip, show_action_bar = true) => ({
  dataStore: { data: { id: 'gossip_51309', config: { target }, style44: styleData }, styleData, show_action_bar },
  idx: 0,
})
/**
 * The height follows from the picture: 1200 by 1600 at a width of 170 gives 170 × 1600 / 1200,
 * about 227. The state that passes 128 gives the same picture a box of about 4:3 instead.
 */
const column = (gossip: Gossip, imageHeight = 227) => ({
  gossip,
  contentWidth: 170,
  imageHeight,
  onPress: () => toast('点了帖子'),
  onPressUser: () => toast('点了作者'),
  onPressLike: () => toast('点了赞'),
})

export default [
  samplesOf(GossipFeedCard, {
    平常: feed(post),
    来自圈子: feed({ ...post, pics, circle_info: { title: '产品经理圈', tag_id: 9001 } }),
    整张卡片跳转: feed(post, { global_jump: 1 }),
  }),
  samplesOf(GossipHostCard, {
    平常: host(post),
    自己的: host({ ...post, is_my_gossip: 1, pics }),
    未认证的圈子: host({ ...post, unjudged_circle_tip: 1 }),
    没有操作栏: host(post, false),
    发布失败: host({ ...post, local_task_status: 8, publish_error_msg: '内容包含敏感词' }),
  }),
  samplesOf(GossipWaterfallCardView, {
    有图: column({ ...post, pics }),
    赞过: column({ ...post, title: '两个 offer 选哪个？', pics, mylike: 1 }, 128),
    没有图: column(post),
  }),
]
