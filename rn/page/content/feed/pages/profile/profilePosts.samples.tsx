/*
 * Lists the looks of ProfileFeedCard as named samples, built by stateOf from shared sample posts.
 * Each sample is a set of props for the card.
 */
import { samplesOf } from '@/components/sample/Samples'
import { samplePosts } from '@/page/content/feed/cards/post/samplePosts'
import { ProfileFeedCard } from '@/page/content/feed/pages/profile/ProfileFeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { PostBlock } from '@/page/record/feed/PostBlock'

const { 平常, 引用, 职位, 合作, 视频, 自己的, 正在发布, 发布失败 } = samplePosts

/**
 * Later spreads win: more overrides fields of the sample block, and look overrides the props,
 * including the width of 343.
 */
const stateOf = ({ item, block }: (typeof samplePosts)['平常'], more?: PostBlock, look?: object) => {
  const feedData: FeedItem = { ...item, style1: { ...block, ...more } }
  return { feedData, from: 'profile_detail', contentWidth: 343, ...look }
}

const own = { isMe: true }
const { imgs } = 平常.block
/**
 * The quote borrows the pictures of the ordinary post, because a share draws the media of its
 * quote.
 */
const quoted = { ...引用.block.quote_card, text: '把导出按钮挪了 40 像素。', imgs }

export default samplesOf(ProfileFeedCard, {
  平常: stateOf(平常),
  转发: stateOf(引用, { is_share: 1, quote_card: quoted }),
  转发职位: stateOf(职位, { is_share: 1, text: '', quote_card: { ...引用.block.quote_card, is_job_card: 1 } }),
  职位: stateOf(职位),
  多个职位: stateOf(职位, undefined, { onlyChangeJobFeed: true }),
  合作: stateOf(合作),
  视频: stateOf(视频),
  自己的: stateOf(自己的, undefined, own),
  阅读数: stateOf(自己的, undefined, { ...own, showTimeAndViews: true }),
  正在发布: stateOf(正在发布, undefined, own),
  发布失败: stateOf(发布失败, undefined, own),
})
