import { CreateTopicEntryButton } from '@/page/content/topic/create/CreateTopicEntryButton'
import { besideEdges, SquarePane } from '@/page/content/topic/square/SquarePane'
import { TopicSquareList } from '@/page/content/topic/square/TopicSquareList'

/** All topics. */
export const TopicSquareAllTab = () => (
  <SquarePane>
    <TopicSquareList listType="all" style={besideEdges} />
    <CreateTopicEntryButton logTabType="all" />
  </SquarePane>
)
