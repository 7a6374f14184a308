/*
 * Fetches a page of found people and returns it together with the number of the next page. The
 * search and the member's status are asked for side by side; the cards need the reply, so they
 * follow and are then placed among its people. Whether the member has chatted with somebody is
 * filled in later, without holding up the page. The pages of a search share an id kept outside the
 * function, so page 0 has to be asked first.
 */
import { isIOS } from '@/core/device/isIOS'
import { readAs } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { forRun } from '@/core/storage/runMemory'
import { uniqueId } from '@/core/util/uniqueId'
import { fetchUserMemStatus } from '@/page/member/fetchUserMemStatus'
import { fetchDynamicMarketing, fetchMarketing, type SearchCustomCard } from '@/page/member/searchMarketing'
import { formatContactFilterParams } from '@/page/search/people/contactParams'
import { fillDirectChatStatus } from '@/page/search/people/fillDirectChatStatus'
import type { ContactFilter } from '@/page/search/people/filter/ContactFilter'
import type { ContactSearcher } from '@/page/search/people/filter/ContactSearcher'
import { peopleAmong } from '@/page/search/people/peopleRows'
import { insertCustomCards, type PlacedReply } from '@/page/search/people/placeCards'
import { getMatchParams } from '@/page/search/request/matchParams'
import { startRequestPing } from '@/page/search/request/requestPing'
import { searchPaths } from '@/page/search/request/searchPaths'
import { contactSearchReply } from '@/page/search/request/searchRecords'

/** All lists of people share the id of the latest search. */
const latest = forRun(() => ({ sid: '' }))

const fr = 'webview#/search/contacts'
/**
 * Goes to the search as `count` and to the dynamic cards as well.
 */
const size = 10
const { host, path } = searchPaths.people

interface ContactSearch {
  keyword: string
  filter?: ContactFilter
}

/** A page of the people whom a word finds, with cards among them. */
export async function fetchContactSearchPage(page_no: number, { keyword, filter = {} }: ContactSearch) {
  // Page 0 makes a new id and later pages read it, so they carry the id of whichever search began
  // last.
  if (page_no === 0) latest().sid = uniqueId()
  // Read before the first await: a search that begins meanwhile replaces the shared id, but the
  // request, the ping and the `extra` of this page keep the same one.
  const { sid } = latest()
  const params = formatContactFilterParams(filter)
  const record = startRequestPing({ sid, query: keyword, page_type: 'big_search', ptype: 'contact', page_no })

  const asked = { page: page_no, jsononly: 1, count: size, w: keyword, sid, rn_contact_version: 2, pure: 1, frm: fr }
  const phone = { is_ios: Number(isIOS()), is_android: Number(!isIOS()) }
  const ofPage = { is_rn: true, page_name: 'search_list_contact.talent_list', ...phone }
  // The filter is spread last, so it wins over an earlier parameter of the same name. The page
  // fails if either request does; of the status only the completion matters here.
  const [answer] = await Promise.all([
    kel_get(path, { ...asked, ...ofPage, ...getMatchParams(keyword), ...params }, host),
    // Cards and filters depend on it.
    fetchUserMemStatus(),
  ])
  const reply: PlacedReply = readAs(contactSearchReply)(answer)
  // Comes before the check below, so an answer without contacts is recorded too.
  record({ fr, total: reply.total ?? 0 })
  // An empty list passes as a search that found nobody; only a missing one is an error.
  if (!reply.data?.contacts) throw new Error('没有收到搜索结果，请重试')

  // One kind of card belongs to page 0 alone, the other is asked for on each page. A request for
  // cards that fails counts as no cards.
  const cards = await Promise.all([
    page_no === 0 ? orNone(fetchMarketing(reply, params, true, keyword)) : [],
    orNone(fetchDynamicMarketing(size, page_no, reply, params, true)),
  ])
  // Changes `reply` itself, so the list must be read after it.
  insertCustomCards(reply, page_no, cards.flat())
  const list = reply.data.contacts
  // Not awaited: the page is returned first, and the marks are written into the same person
  // records afterwards.
  fillDirectChatStatus({ contacts: peopleAmong(list) }).catch(() => {})

  const { node_request_start = 0, node_request_end = 0 } = reply.data
  // Either of the two signs is enough to ask for another page.
  const remain = Boolean(reply.remain || reply.rec_remain)
  return [{ list, remain, extra: extraOf(reply, sid), node_request_start, node_request_end }, page_no + 1] as const
}

/** The people are there without their offers, too. */
const orNone = (cards: Promise<readonly SearchCustomCard[]>) => cards.catch(() => [])

type Data = NonNullable<PlacedReply['data']>

/** The membership of salespeople. */
const ofSales = 8

/** What an answer says beside its people. */
const extraOf = ({ data = {}, total = 0, finishedText }: PlacedReply, sid: string) => ({
  finishedText,
  search_tags: (data.new_search_tags ?? []).map(tag => ({ label: tag, value: tag })),
  sid,
  my_card: data.mycard,
  recruitStatus: data.recruitInfo?.status,
  is_potential_recruiter: data.is_potential_recruiter,
  contact_user_type: data.member_status?.get_user_type?.data,
  company: data.company,
  total,
  qu_types: data.qu_info?.all_types ?? [],
  searcher: searcherOf(data),
})

/** Whether the member looks for somebody to hire, and where the advanced search leads. */
const searcherOf = ({
  recruitInfo,
  is_potential_recruiter,
  mycard = {},
  advanced_search,
}: Data): Partial<ContactSearcher> => ({
  ...advanced_search,
  mode: recruitInfo?.status === 1 || is_potential_recruiter ? 'zhaopin' : 'qiuzhi',
  is_sale_member: mycard.mem_st === 1 && mycard.mem_id === ofSales,
})
