/*
 * Holds the props with which Style34Card and Style34ListCard are shown as samples, each set under
 * a name that tells its case. The first card takes feedData and position, built by `post`; the
 * second takes data and idx, built by `several`. Both draw on the same card text and pictures.
 */
import { samplesOf } from '@/components/sample/Samples'
import { Style34Card } from '@/page/content/feed/cards/content/Style34Card'
import { Style34ListCard } from '@/page/content/feed/cards/content/Style34ListCard'
import type { CardBodyBlock } from '@/page/record/feed/contentBlocks'
import type { FeedConfig, FeedItem } from '@/page/record/feed/FeedItem'

const target = 'vornkelto://rct?component=FeedDetailPage&id=52002'
/**
 * Takes the number alone, so [1, 2, 3, 4, 5].map(picture) gives 1.svg to 5.svg and the index that
 * map adds is ignored.
 */
const picture = (number: number) => ({ url: `/api/pictures/gossip/73004/${number}.svg`, w: 1200, h: 900 })
const header = {
  title: '何田田',
  desc: '檐下三杯 · 内容运营',
  icon: '/api/pictures/avatar/1026.svg',
  time_subtitle: '3小时前',
  target: 'vornkelto://rct?component=ContactDetail&uid=1026',
}
const card = {
  title: '一门课从 40 节删到 12 节，删掉的都是什么',
  text: '删掉的第一节叫“课程介绍”。没有人是为了听课程介绍来的。第二节叫“行业背景”，学员比我还熟，讲到一半，有人在下面替我补充数据。',
  target,
}
const note = { icon: '/api/pictures/sign/fire.svg', text: '本周收藏最多的文章' }

/**
 * Later spreads win, and they are shallow. A show_action_bar of 0 in config beats the 1 here,
 * while a `common` in `more` replaces the whole one: the sample with can_delete has neither
 * comment and share counts nor unwill_v2.
 */
const post = (block: CardBodyBlock, config: FeedConfig = {}, more: FeedItem = {}) => ({
  feedData: {
    id: 53101,
    config: { target, show_action_bar: 1, can_share: 1, ...config },
    common: {
      action_bar: { like_cnt: 214, comment_cnt: 16, share_cnt: 3 },
      unwill_v2: { items: [{ text: '不感兴趣', type: 1 }] },
    },
    style34: { header, ...block },
    ...more,
  },
  position: 0,
})

const comments = {
  lst: [
    { id: 1, t: '收藏了，准备照着删。', u: { name: '周一诺' } },
    { id: 2, t: '第七节我还挺喜欢的。', u: { name: '纪南星' } },
  ],
}
/**
 * Three cards with a count of 2 leave one behind the button. The second card has words without a
 * title, and only the first has a picture. The hot sign is always in the data but drawn only with
 * showTopTen.
 */
const several = (common: FeedItem['common'], showTopTen = false) => ({
  data: {
    id: 53105,
    config: { target },
    common: { unwill_v2: { items: [{ text: '不感兴趣', type: 1 }] }, ...common },
    style34: {
      cards: [{ ...card, imgs: [picture(1)] }, { text: '怎么写好第一句' }, { title: '周末读什么', text: '三篇长文。' }],
      default_show_count: 2,
      hot_type_card: { text: '讨论激增', color: '#FB6B58' },
    },
  },
  idx: 1,
  showTopTen,
})

export default [
  samplesOf(Style34Card, {
    推荐的文章: post({ note, card: { ...card, imgs: [picture(1)] } }),
    多张图: post({ title: '怎么写好第一句', text: card.text, imgs: [1, 2, 3, 4, 5].map(picture) }),
    只有文字: post({ card: { text: '上线前夜的五条清单，已经有人把它贴在了冰箱上' } }),
    自己的: post({ card }, { can_delete: 1 }, { common: { action_bar: { like_cnt: 2, liked: 1 } } }),
    没有操作栏: post({ card }, { show_action_bar: 0 }),
    正在发送: post({ card }, {}, { hash: 7, local_task_status: 2, publish_progress: 60 }),
  }),
  samplesOf(Style34ListCard, {
    还有一篇: several({ comments }),
    榜单里: several({}, true),
  }),
]
