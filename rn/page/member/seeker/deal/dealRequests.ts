import { mostPages } from '@/core/list/getFilledPage'
import { readAs, record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { isSameId } from '@/core/util/isSameId'
import { askForDeals } from '@/page/member/seeker/deal/changedDeals'
import { DealStatus, jobPushDeal } from '@/page/member/seeker/deal/JobPushDeal'

/** What all requests of a screen carry: where the member came from. */
export interface DealFields {
  fr?: string
}

interface DealFilter extends DealFields {
  tab_type?: DealStatus
}

const page = record({ deal_list: listOf(jobPushDeal), tip_text: text })

export async function fetchDeals(number: number, { tab_type = DealStatus.all, ...fields }: DealFilter) {
  const path = '/member/job_push_deal/get_u1_job_push_deal_list_page_info'
  const reply = await askForDeals(() => kel_get(path, { ...fields, page: number, size: 10, tab_type }))
  const { deal_list: list = [], tip_text } = readAs(page)(reply)
  // Only an empty page is the last one.
  return [{ list, remain: list.length, extra: { tip_text } }, number + 1] as const
}

interface Wanted extends DealFields {
  deal_id: string
}

/** One order, which the server tells in its list alone. */
export async function fetchDeal({ deal_id, ...fields }: Wanted) {
  for (let number = 0; number < mostPages; number++) {
    const [{ list }] = await fetchDeals(number, fields)
    const deal = list.find(({ id }) => isSameId(id, deal_id))
    if (deal || list.length === 0) return deal
  }
  return undefined
}
