/*
 * Lists campaigns page by page: usePagedList drives getActivities, PagedFlatList takes the
 * resulting state whole, and an ActivityEntryCard draws each entry.
 */
import type { ListRenderItemInfo } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { usePagedList } from '@/core/list/usePagedList'
import type { TodayInvite } from '@/page/content/topic/api/globalTopicApi'
import { fetchActivities } from '@/page/content/topic/api/inviteApi'
import { ActivityEntryCard } from '@/page/content/topic/piece/ActivityEntryCard'

async function getActivities(page: number) {
  const { data, remain } = await fetchActivities(page)
  // The second element is the argument for the next fetch, so a fetch of page 1 hands on 2.
  return [{ list: data, remain }, page + 1] as const
}

const keyOf = ({ id }: TodayInvite) => String(id)
const renderActivity = ({ item }: ListRenderItemInfo<TodayInvite>) => <ActivityEntryCard info={item} style={first} />
/**
 * Read only when a row renders, after the module has loaded, so it can stand below its user.
 */
const first = { marginTop: 12, marginBottom: 0 }

/** Campaigns in which the member can take part. */
export function ActivityZone() {
  const activities = usePagedList({ fetcher: getActivities })
  return (
    <PagedFlatList
      pages={activities}
      keyExtractor={keyOf}
      renderItem={renderActivity}
      emptyText="现在没有活动，过几天再来看看"
      style={besideEdges}
    />
  )
}

const besideEdges = { marginHorizontal: 12 }
