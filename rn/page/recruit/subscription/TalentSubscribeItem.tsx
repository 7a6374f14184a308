import type { TalentSubscription } from '@/page/recruit/subscription/TalentSubscription'

interface Props {
  data: readonly TalentSubscription[]
  /** What the opened `Subscribe` page is handed: position, payment, membership. */
  handedOn?: object
  clearListBadge?: (subscription: TalentSubscription) => void
}

/** The rows of the member's subscriptions, on their page and in the index. Still to be built. */
export const TalentSubscribeItem = (_props: Props) => null
