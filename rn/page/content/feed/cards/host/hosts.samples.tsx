/*
 * Feeds a framed feed card three items to draw: a plain post, the same post with three pictures,
 * and an item that holds nothing but an id.
 */
import { allOnStage } from '@/components/sample/onStage'
import { samplesOf } from '@/components/sample/Samples'
import { FramedFeedCardItem } from '@/page/content/feed/cards/host/FramedFeedCardItem'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const post: FeedItem = {
  id: 51_301,
  config: { target: 'vornkelto://rct?component=FeedDetailPage&id=51301', show_action_bar: 1 },
  common: { action_bar: { like_cnt: 128, comment_cnt: 16 } },
  style1: {
    header: { title: '林晓雨', desc: '海岸云 · 后端工程师', icon: '/api/pictures/avatar/1001.svg' },
    text: '第一次带新人，最大的感受：说清楚“为什么”，比说清楚“怎么做”重要得多。',
  },
}

const imgs = [1, 2, 3].map(name => ({ url: `/api/pictures/post/51014/${name}.svg`, w: 1200, h: 800 }))

const framed = samplesOf(FramedFeedCardItem, {
  平常: { feedData: post, index: 0 },
  有图片: { feedData: { ...post, style1: { ...post.style1, imgs } }, index: 1 },
  没有卡片: { feedData: { id: 1 }, index: 1 },
})

/**
 * The spread comes first so that the wrapped states replace the plain ones and the rest of what
 * samplesOf gave stays.
 */
export default { ...framed, states: allOnStage(framed.states) }
