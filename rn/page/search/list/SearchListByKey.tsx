import { Page } from '@/components/page/Page'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import SearchResultListPage from '@/page/search/list/SearchResultListPage'
import { type ResultType, resultReplies } from '@/page/search/request/searchRecords'

const isType = (type = ''): type is ResultType => Object.hasOwn(resultReplies, type)

/** Without a title it stands in a tab of the host's own search page, under the bar of that. */
const route = record({ search_type: text, title: text })

/** The results of any one type. */
export default function SearchListByKey() {
  const { search_type, title } = useRoute(route)
  const results = <SearchResultListPage ptype={isType(search_type) ? search_type : 'job'} />
  return title ? <Page pageTitle={title}>{results}</Page> : results
}
