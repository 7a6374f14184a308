import { samplesOf } from '@/components/sample/Samples'
import { FramedFeedCardItem } from '@/page/content/feed/cards/host/FramedFeedCardItem'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

const post: FeedItem = {
  id: 51_301,
  config: { target: 'vornkelto://rct?component=FeedDetailPage&id=51301' },
  common: { action_bar: { like_cnt: 128, comment_cnt: 16 } },
  style1: {
    header: { title: '林晓雨', desc: '海岸云 · 后端工程师', icon: '/api/pictures/avatar/1001.svg' },
    text: '第一次带新人，最大的感受：说清楚“为什么”，比说清楚“怎么做”重要得多。',
  },
}

export default [
  samplesOf(FramedFeedCardItem, {
    平常: { feedData: post, index: 0 },
    没有卡片: { feedData: { id: 1 }, index: 1 },
  }),
]
