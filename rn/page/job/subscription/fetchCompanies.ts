/*
 * Feeds the company popup of the condition form with options, a fixed list before a keyword is
 * typed and the server's suggestions after that, in one page either way.
 */
import type { FetchOptions } from '@/components/picker/FetchOptions'
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { id, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { DEFAULT_COMPANY_OPTIONS } from '@/page/job/subscription/subscriptionConstants'

const suggestions = record({ data: listOf(record({ cid: id, name: text }, 'name')) })

/** The companies that fit a keyword, as far as the server knows their number. */
export const fetchCompanies: FetchOptions = async (_page, { keyword }) => {
  // An empty keyword is answered without a request.
  if (!keyword) return [{ list: DEFAULT_COMPANY_OPTIONS, remain: false }, 0]
  const { data = [] } = await kel_get('sdk/jobs/get_company_sugs', { keyword }, AppConfig.node).then(
    readAs(suggestions),
  )
  // A cid of 0, or one that is no number, is dropped, since value must hold a number that a saved
  // condition can carry.
  const list = data.filter(({ cid }) => Number(cid)).map(({ cid, name }) => ({ value: String(cid), label: name }))
  return [{ list, remain: false }, 0]
}
