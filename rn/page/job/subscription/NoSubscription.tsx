/*
 * Shows an empty state whose button opens the page for the subscription conditions, with the
 * throttled opener so that quick repeated taps do not open it several times.
 */
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'

/** Leads a member without a subscription to one. */
export function NoSubscription() {
  const page = usePageContext()
  return (
    <EmptyPageView
      title="还没有订阅职位"
      subtitle="订阅后，有合适的职位会第一时间通知你"
      btnText="去订阅"
      btnClick={() => openSchemaThrottle(page, screenRoute('SubscriptionConditionPage'))}
      style={nearTop}
    />
  )
}

const nearTop = { paddingTop: 48 }
