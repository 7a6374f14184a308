import { CreateTopicEntryButton } from '@/page/content/topic/create/CreateTopicEntryButton'
import { besideEdges, SquarePane } from '@/page/content/topic/square/SquarePane'
import { TopicSquareList } from '@/page/content/topic/square/TopicSquareList'

/** Topics that the member made. */
export const TopicSquareMyCreateTab = () => (
  <SquarePane>
    <TopicSquareList listType="MyCreate" showJoinStatus={false} style={besideEdges} />
    <CreateTopicEntryButton logTabType="my_create" />
  </SquarePane>
)
