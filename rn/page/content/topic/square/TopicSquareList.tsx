/*
 * Draws one of four paged lists of topics. The listType key selects the filter for fetching, the
 * event that reloads the list and the text for an empty one, so a new kind needs an entry in each
 * table. usePagedList gets its pages from getTopics, and the exposure container around the list
 * carries the key as tab_type.
 */
import { type ReactElement, useCallback } from 'react'
import type { ListRenderItemInfo, StyleProp, ViewStyle } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { useBroadcast } from '@/core/events/useBroadcast'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { usePagedList } from '@/core/list/usePagedList'
import { fetchTopicsByTab } from '@/page/content/topic/api/globalTopicApi'
import { followJoins, topicCreated, topicFollowed, topicsPosted } from '@/page/content/topic/api/topicEvents'
import { TopicRow } from '@/page/content/topic/piece/TopicRow'
import type { GlobalTopic } from '@/page/record/topic/GlobalTopic'
import { ListType } from '@/page/record/topic/ListType'

interface Props {
  listType: keyof typeof ListType
  showJoinStatus?: boolean
  ListHeaderComponent?: ReactElement
  style?: StyleProp<ViewStyle>
}

/**
 * Answers with a pair: the topics of this page, and the number of the next one, so page 1 gives 2.
 */
async function getTopics(page: number, tab: ListType) {
  const { data, remain } = await fetchTopicsByTab(tab, page)
  return [{ list: data, remain }, page + 1] as const
}

const emptyTexts = {
  all: '还没有话题',
  myFollow: '还没有关注话题，去“全部”看看吧',
  IParticipateIn: '还没有参与话题，去“全部”看看吧',
  MyCreate: '还没有创建话题',
}

/** What brings a topic into a list, or takes one out. */
const changes = { all: undefined, myFollow: topicFollowed, IParticipateIn: topicsPosted, MyCreate: topicCreated }

const keyOf = ({ id }: GlobalTopic) => String(id)

/** One of the square's lists of topics. */
export function TopicSquareList({ listType, showJoinStatus, ListHeaderComponent, style }: Props) {
  const topics = usePagedList({ fetcher: getTopics, filter: ListType[listType], follow: followJoins })
  // The list of all topics has no event, yet a hook may not be skipped, so never takes the event's
  // place.
  useBroadcast(changes[listType] ?? never, topics.refresh)

  // Stays the same function until showJoinStatus changes, so a render of the parent does not hand
  // the list a new renderItem.
  const renderTopic = useCallback(
    ({ item }: ListRenderItemInfo<GlobalTopic>) => (
      <TopicRow topic={item} logEvent="gossip_topics_square.all.topic_item" showJoinStatus={showJoinStatus} />
    ),
    [showJoinStatus],
  )
  return (
    <ExposureContainer exposureMode="scrollView" extra={{ tab_type: listType }}>
      <PagedFlatList
        pages={topics}
        keyExtractor={keyOf}
        renderItem={renderTopic}
        ListHeaderComponent={ListHeaderComponent}
        emptyText={emptyTexts[listType]}
        style={style}
        contentContainerStyle={aboveButton}
      />
    </ExposureContainer>
  )
}

/** A button may float over the end. */
const aboveButton = { paddingBottom: 90 }

/**
 * Fits where an event is expected: hear registers nothing and returns an empty function. Made
 * once, so it is the same object on every render.
 */
const never = { hear: () => () => {} }
