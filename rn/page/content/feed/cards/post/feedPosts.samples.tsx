/*
 * Builds the samples of the cards that take a raw feed item, from the posts of samplePosts. The
 * block of a post is put under style1 of its item, and mapValues keeps the names of the posts as
 * those of the samples. The three sets of cards then pass through allOnStage, while the two small
 * pieces, a quoted comment and a list of tags, go out as samplesOf made them.
 */
import { mapValues } from 'es-toolkit'
import { allOnStage } from '@/components/sample/onStage'
import { samplesOf } from '@/components/sample/Samples'
import { CardTagList } from '@/page/content/feed/cards/post/CardTagList'
import { ClassicPostCard } from '@/page/content/feed/cards/post/ClassicPostCard'
import { FeedPostCard } from '@/page/content/feed/cards/post/FeedPostCard'
import { ProfessionFeedCard } from '@/page/content/feed/cards/post/ProfessionFeedCard'
import { QuotedCommentLine } from '@/page/content/feed/cards/post/QuotedCommentLine'
import { samplePosts } from '@/page/content/feed/cards/post/samplePosts'

/**
 * The item is spread first, so what follows replaces its keys whole: 阅读数 loses the likes and the
 * reasons with the old common, and the empty config of 没有操作栏 drops show_action_bar.
 */
const cards = samplesOf(FeedPostCard, {
  ...mapValues(samplePosts, ({ block, item }) => ({ feedData: { ...item, style1: block }, position: 0 })),
  阅读数: {
    feedData: {
      ...samplePosts.自己的.item,
      style1: { ...samplePosts.只有一句.block, flow_enabled: 1 },
      common: { action_bar: { views: 12_860 } },
    },
    position: 0,
    showTimeAndViews: true,
  },
  没有操作栏: {
    feedData: { ...samplePosts.只有一句.item, config: {}, style1: samplePosts.只有一句.block },
    position: 0,
  },
})

const { 平常, 九张图, 视频, 引用, 投票, 自己的 } = samplePosts
const profession = samplesOf(
  ProfessionFeedCard,
  mapValues({ 平常, 视频, 引用, 投票 }, ({ block, item }) => ({ feedData: { ...item, style1: block }, position: 0 })),
)
const classic = samplesOf(ClassicPostCard, {
  ...mapValues({ 平常, 自己的 }, ({ block, item }) => ({ data: { ...item, style1: block } })),
  全文: { data: { ...九张图.item, style1: 九张图.block }, isWhole: true },
  热榜: { data: { ...九张图.item, style1: 九张图.block }, showTopTen: true, idx: 0 },
  浏览数: { data: { ...平常.item, style1: 平常.block, common: { action_bar: { view_cnt: 1286 } } } },
})

export default [
  ...[cards, profession, classic].map(samples => ({ ...samples, states: allOnStage(samples.states) })),
  samplesOf(QuotedCommentLine, { 平常: { comment: { copy_text: '挪回去那天记得通知我们客服部，我好先请假。' } } }),
  samplesOf(CardTagList, { 平常: { tags: [{ content: '金牌回答', style: 'style1' }, { content: '产品' }] } }),
]
