import { readAs } from '@/core/record/record'
import { forRun } from '@/core/storage/runMemory'
import { uniqueId } from '@/core/util/uniqueId'
import { searchPaths } from '@/page/search/request/searchPaths'
import { resultReplies } from '@/page/search/request/searchRecords'
import { sendRequest } from '@/page/search/request/searchRequest'

/** All pages of a search have the id that its first one was given. */
const latest = forRun(() => ({ sid: '' }))

/** Topics by a word, for a list in pages. */
export async function fetchTopicList(page: number, { query }: { query: string }) {
  if (page === 0) latest().sid = uniqueId()
  const { sid } = latest()
  const params = { frm: 'detail_global_topic', w: query, query, page, o: 10 * page, lim: 10, sid }
  const reply = await sendRequest({ ...searchPaths.global_topic, params }).then(readAs(resultReplies.global_topic))
  const { topics: list = [], remain, highlight_words } = reply
  return [{ list, remain, extra: { highlight_words, sid } }, page + 1] as const
}
