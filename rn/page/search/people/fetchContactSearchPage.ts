import { omit } from 'es-toolkit'
import { isIOS } from '@/core/device/isIOS'
import { readAs } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { forRun } from '@/core/storage/runMemory'
import { uniqueId } from '@/core/util/uniqueId'
import type { ContactFilter } from '@/page/search/people/filter/ContactFilterBar'
import { startRequestPing } from '@/page/search/request/requestPing'
import { searchPaths } from '@/page/search/request/searchPaths'
import { contactSearchReply } from '@/page/search/request/searchRecords'

/** All lists of people share the id of the latest search. */
const latest = forRun(() => ({ sid: '' }))

interface Filter extends ContactFilter {
  keyword: string
}

const fr = 'webview#/search/contacts'

/** A page of the people whom a word finds. */
export async function fetchContactSearchPage(page_no: number, filter: Filter) {
  const { keyword: query } = filter
  if (page_no === 0) latest().sid = uniqueId()
  const { sid } = latest()
  const record = startRequestPing({ sid, query, page_type: 'big_search', ptype: 'contact', page_no })

  const { host, path } = searchPaths.people
  const asked = { page: page_no, jsononly: 1, count: 10, w: query, sid, rn_contact_version: 2, pure: 1, frm: fr }
  const ofPage = { is_rn: true, page_name: 'search_list_contact.talent_list', is_ios: Number(isIOS()) }
  const reply = await kel_get(path, { ...asked, ...ofPage, ...omit(filter, ['keyword']) }, host)
  const { total = 0, remain, rec_remain, data } = readAs(contactSearchReply)(reply)
  record({ fr, total })

  const list = data?.contacts ?? []
  return [{ list, remain: Boolean(remain || rec_remain), extra: { sid, total } }, page_no + 1] as const
}
