/*
 * Lists the topics the member created in the circle named by the route and offers a button to
 * create another. useOwnCircleTopics reads that circle and returns it with the paged list, so the
 * list and the create screen work with the same webcid. A broadcast closes the loop: once a topic
 * is created, the list reloads.
 */
import type { ListRenderItemInfo } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { useBroadcast } from '@/core/events/useBroadcast'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { topicCreated } from '@/page/content/topic/api/topicEvents'
import { CreateButton } from '@/page/content/topic/create/CreateButton'
import { useOwnCircleTopics } from '@/page/content/topic/own/useOwnCircleTopics'
import { TopicRow } from '@/page/content/topic/piece/TopicRow'
import type { GlobalTopic } from '@/page/record/topic/GlobalTopic'

const keyOf = ({ id }: GlobalTopic) => String(id)
/**
 * Join status is switched off because the member made these topics.
 */
const renderTopic = ({ item }: ListRenderItemInfo<GlobalTopic>) => (
  <TopicRow topic={item} logEvent="own_circle_topic.all.topic_item" showJoinStatus={false} />
)

/** The topics that the member made in one circle. */
export default function OwnCircleTopic() {
  const context = usePageContext()
  const { webcid, pages } = useOwnCircleTopics()
  // Creation happens on another screen, so without this the list would go on showing what it
  // loaded before.
  useBroadcast(topicCreated, pages.refresh)
  // Hands on the circle that the list is filtered by.
  const create = () => openSchemaThrottle(context, screenRoute('TopicCreate', { webcid }))
  return (
    <Page CustomTitleBar={<TitleBar title="我创建的话题" rightComponent={<CreateButton onPress={create} />} />}>
      <ExposureContainer exposureMode="scrollView">
        <PagedFlatList
          pages={pages}
          keyExtractor={keyOf}
          renderItem={renderTopic}
          emptyText="还没有在这个圈子创建话题"
          style={besideEdges}
        />
      </ExposureContainer>
    </Page>
  )
}

/**
 * Defined below the component but read only at render, when the module has finished loading.
 */
const besideEdges = { marginHorizontal: 12 }
