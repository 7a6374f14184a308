/*
 * Fetches ten employees at a time and returns a pair: the rows with a flag for more, and the
 * number of the next page.
 */
import { readAs } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { formatEmployeeFilterParams } from '@/page/search/people/contactParams'
import { fillDirectChatStatus } from '@/page/search/people/fillDirectChatStatus'
import type { ContactFilter } from '@/page/search/people/filter/ContactFilter'
import { peopleAmong } from '@/page/search/people/peopleRows'
import { insertCustomCards, type PlacedReply } from '@/page/search/people/placeCards'
import { searchPaths } from '@/page/search/request/searchPaths'
import { contactSearchReply } from '@/page/search/request/searchRecords'

interface EmployeeSearch {
  /** Without a word: everybody. */
  word: string
  filter: ContactFilter
}

const { host, path } = searchPaths.employees

/** A page of those who work at a company, with cards among them. */
export async function fetchEmployeePage(page_no: number, { word, filter }: EmployeeSearch) {
  // The filter is spread last, so its fields win over those before it on the same name.
  const params = { page: page_no, count: 10, w: word, ...formatEmployeeFilterParams(filter) }
  const reply: PlacedReply = await kel_get(path, params, host).then(readAs(contactSearchReply))
  // An empty list is a valid page. Only a reply without any list is an error.
  if (!reply.data?.contacts) throw new Error('没有收到搜索结果，请重试')
  insertCustomCards(reply, page_no)
  // Read after the cards were put in, as that call works on `reply` itself and its result is not
  // used.
  const list = reply.data.contacts
  // Not awaited, and a failure is dropped: the rows are returned whether or not the chat status
  // arrives.
  fillDirectChatStatus({ contacts: peopleAmong(list) }).catch(() => {})
  return [{ list, remain: Boolean(reply.remain || reply.rec_remain) }, page_no + 1] as const
}
