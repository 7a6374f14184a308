/*
 * Loads one order by the deal_id of its route and draws it once it is there. The dealsChanged
 * broadcast makes useRecord fetch again through retry, so the view gets its new state from a fresh
 * record and not from the step that was taken.
 */
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useRecord } from '@/core/list/useRecord'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { fetchDeal } from '@/page/member/seeker/deal/dealRequests'
import { dealsChanged } from '@/page/member/seeker/deal/dealSteps'
import { JobPushDealOrderView } from '@/page/member/seeker/deal/JobPushDealOrderView'

const route = record({ deal_id: text, fr: text })

/** One order to be referred to a job. */
export default function JobPushDealOrderPage() {
  // A route without deal_id gives '', so the filter holds a text in either case.
  const { deal_id = '', fr } = useRoute(route)
  const order = useRecord({ fetcher: fetchDeal, filter: { deal_id, fr } })
  useBroadcast(dealsChanged, order.retry)
  return (
    <Page pageTitle="订单详情">
      <RecordLoader record={order} emptyText="找不到这个订单">
        {deal => <JobPushDealOrderView deal={deal} fields={{ fr }} />}
      </RecordLoader>
    </Page>
  )
}
