import type { LoadStatus } from '@/core/list/LoadStatus'
import { usePagedList } from '@/core/list/usePagedList'
import { useRoute } from '@/core/page/useRoute'
import { readAs, record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { answered } from '@/core/request/answered'
import { ktGet } from '@/core/request/ktRequest'
import { topicPage } from '@/page/content/topic/api/globalTopicApi'
import { followJoins } from '@/page/content/topic/api/topicEvents'
import { ListType } from '@/page/record/topic/ListType'

const route = record({ webcid: text })

async function getOwnTopics(page: number, { webcid }: { webcid?: string }) {
  const reply = await ktGet('gossip/v3/get_all_global_topic_list', { page, tab: ListType.MyCreate, webcid })
  const { data, remain } = readAs(topicPage)(answered(reply))
  // An empty page is the last, whatever it says.
  return [{ list: data, remain: data?.length ? remain : 0, extra: { page } }, page + 1] as const
}

/** The topics that the member made in the circle of the route. `pages` is for `PagedFlatList`. */
export function useOwnCircleTopics() {
  const { webcid } = useRoute(route)
  const pages = usePagedList({ fetcher: getOwnTopics, filter: { webcid }, follow: followJoins })
  const { list, status: pageStatus, moreStatus, extra, fetchMore: loadMore } = pages
  // A list of one page has no end to tell of.
  const listStatus: LoadStatus = moreStatus === 'empty' && !extra?.page ? 'success' : moreStatus
  return { list, loadMore, listStatus, pageStatus, webcid, pages }
}
