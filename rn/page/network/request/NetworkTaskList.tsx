/*
 * Shows the member's waiting requests as a paged list of cards. `getTasks` fetches a page, and
 * `followTasks` lets news of answers reach the requests already loaded.
 */
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { TrackScope } from '@/core/exposure/TrackScope'
import { usePagedList } from '@/core/list/usePagedList'
import { currentPage } from '@/core/page/currentPage'
import type { FriendRequestTask } from '@/page/network/request/FriendRequestTask'
import { followTasks } from '@/page/network/request/followTasks'
import { NetworkTaskCard } from '@/page/network/request/NetworkTaskCard'
import { buildPendingTaskRequestParams, fetchTasks } from '@/page/network/request/taskRequests'

const from = 'network_task_list'

const keyOf = ({ id }: FriendRequestTask) => String(id)
/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const renderTask = ({ item, index: position }: { item: FriendRequestTask; index: number }) => (
  <NetworkTaskCard task={item} from={from} trackParams={{ task_id: item.id, itemType: item.type, position }} />
)

async function getTasks(page: number) {
  // The login details are read at each fetch, so a later page uses those that are current then.
  const query = buildPendingTaskRequestParams({ authInfo: currentPage.auth_info })
  const { requests: list, remain } = await fetchTasks({ ...query, page })
  // The second item is what the next fetch starts from: page 1 hands on 2. A `remain` of 0 marks
  // the last page.
  return [{ list, remain }, page + 1] as const
}

/** All requests that wait for the member. */
export default function NetworkTaskList() {
  const tasks = usePagedList({ fetcher: getTasks, follow: followTasks })
  return (
    <Page pageTitle="待处理请求">
      <TrackScope module="pending">
        <PagedFlatList pages={tasks} keyExtractor={keyOf} renderItem={renderTask} emptyText="暂无待处理请求" />
      </TrackScope>
    </Page>
  )
}
