import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import SearchResultListPage from '@/page/search/list/SearchResultListPage'
import { type ResultType, resultReplies } from '@/page/search/request/searchRecords'

const isType = (type = ''): type is ResultType => Object.hasOwn(resultReplies, type)

const route = record({ search_type: text })

/** The results of any one type. */
export default function SearchListByKey() {
  const { search_type } = useRoute(route)
  return <SearchResultListPage ptype={isType(search_type) ? search_type : 'job'} />
}
