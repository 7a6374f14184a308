/*
 * Lists the cards of circles with fixed data, in plain states and in ones with long texts or
 * hardly any fields. Each set pairs a component with named props, and the last step passes the
 * states of all sets through `allOnStage`.
 */
import { allOnStage } from '@/components/sample/onStage'
import { samplesOf } from '@/components/sample/Samples'
import { CircleBanner, TopBannerCarousel } from '@/page/content/circle/item/CircleBanner'
import { KolCard } from '@/page/content/circle/item/KolCard'
import { OneKeyPublishCard } from '@/page/content/circle/item/OneKeyPublishCard'
import { TopicCarouselCard } from '@/page/content/circle/item/TopicCarouselCard'
import { TopTopicCard } from '@/page/content/circle/item/TopTopicCard'
import { TopTopicListCard } from '@/page/content/circle/item/TopTopicListCard'
import { WishAlbumCardCore } from '@/page/content/circle/item/WishAlbumCardCore'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const long = '一个长到无论哪一部手机都放不下、只好在中间省略的名字，后面还有一整句话'
const topic = { id: 7, name: '一线见闻', desc: '门店、仓库、路上和夜里', feed_cnt: 26 }
/**
 * Has no title, so the list card shows its text; the 31 comments give the note "31 评论".
 */
const post = { id: 71001, egid: 'e71001', text: '三楼的咖啡机又只出热水了。', cmts: 31 }
const picture = { image: '/api/pictures/scene/sea/3.svg', title: '许愿墙' }
const wish = (id: number, text: string) => ({ id, text, wish_card_data: { cover: '/api/pictures/scene/dusk/2.svg' } })

/**
 * The cast lets a sample hold only what its card reads. No `card_type` is needed, as the
 * components are named here and not chosen by type.
 */
const card = (fields: object) => ({ feedData: fields as FeedItem })
/**
 * Replaces `states` alone and keeps the rest of the set.
 */
const onCards = (samples: ReturnType<typeof samplesOf>) => ({ ...samples, states: allOnStage(samples.states) })

/**
 * Rows are keyed by id, so copies made by spreading get ids of their own: topic 8 beside 7, post 2
 * beside 71001.
 */
export default [
  samplesOf(TopTopicCard, { 平常: card(topic), 长文字: card({ ...topic, name: long, desc: long }) }),
  samplesOf(TopTopicListCard, {
    话题: card({ topics: [topic, { ...topic, id: 8, name: long }] }),
    带帖子: card({ title: long, topics: [topic], gossips: [post, { ...post, id: 2, text: long }] }),
  }),
  samplesOf(TopicCarouselCard, { 两个: card({ topics: [topic, { ...topic, id: 8, name: long }] }) }),
  samplesOf(KolCard, { 还没有人: card({}), 长文字: card({ title: long, desc: long }) }),
  samplesOf(OneKeyPublishCard, {
    平常: card({ content: post.text }),
    长文字: card({ title: long, content: long.repeat(4) }),
  }),
  samplesOf(WishAlbumCardCore, {
    一个: card({ cards: [wish(1, '周五准点下班')] }),
    几个: card({ title: long, cards: [wish(1, '周五准点下班'), wish(2, long)] }),
  }),
  samplesOf(CircleBanner, { 平常: card(picture) }),
  samplesOf(TopBannerCarousel, {
    几个: card({ banners: [picture, { ...picture, image: '/api/pictures/scene/desk/5.svg' }] }),
    自己一个: card(picture),
  }),
].map(onCards)
