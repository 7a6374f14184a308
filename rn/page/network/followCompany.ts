import { broadcastOf } from '@/core/events/broadcastOf'
import { inOrder } from '@/core/events/inOrder'
import type { Follow } from '@/core/list/Follow'
import { toast } from '@/core/message/toast'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'

const change = record({ webcid: id, status: number, sent_at: number }, 'webcid')

/** The member follows a company now: `status` 1, or 0 no longer. */
export interface CompanyFollow extends Shaped<typeof change> {}

export const companyFollowChanged = inOrder(
  'webcid',
  broadcastOf({ tag: 'follow_company_middle_changed', data: change }),
)

/** The same, for what shows questions and posts by the companies that the member follows. */
export const companySpaceConcern = broadcastOf({ tag: 'company_space_concern', data: change })

/** Whoever asks the server by a request of their own tells it here once that has agreed. */
export function tellCompanyFollowed({ webcid, status }: CompanyFollow) {
  companySpaceConcern.send({ webcid, status })
  companyFollowChanged.send({ webcid, status })
}

interface Wish {
  webcid: number | string
  /** The state that the member wants: 1 to follow, 0 to stop. */
  status: number
  /** From where: 2 the companies themselves, 17 an answer. */
  source_type: number
  [field: string]: unknown
}

/** Follows a company, or no longer, and tells every open page. A refusal is the caller's to show. */
export async function followCompany(wish: Wish, toasted = wish.status ? '关注成功' : '已取消关注') {
  await kel_get('cooperation/middle_user_concern', wish, undefined, { outlivesPage: true })
  if (toasted) toast(toasted)
  tellCompanyFollowed(wish)
  return wish.status
}

interface FollowedCompany {
  webcid?: number | string
  concern_status?: unknown
  fans_cnt?: number
}

function follow(company: FollowedCompany, status?: number) {
  const isNews = Boolean(company.concern_status) !== Boolean(status)
  if (isNews && company.fans_cnt !== undefined) company.fans_cnt += status ? 1 : -1
  company.concern_status = status
}

/** Keeps a list of companies in step with that. */
export const followCompanies =
  <Company extends FollowedCompany>(): Follow<Company> =>
  change =>
    companyFollowChanged.hear(({ webcid, status }) =>
      change(companies => {
        for (const company of companies) {
          if (isSameId(company.webcid, webcid)) changeRecord(company, () => follow(company, status))
        }
      }),
    )
