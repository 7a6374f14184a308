import type { TalentSubscription } from '@/page/recruit/subscription/TalentSubscription'

export type SubscriptionChoice = (
  subscription: TalentSubscription,
  /** Labels of the filter chips. */
  labels: readonly string[],
  tab: 'talentList' | 'talentTrend',
  clearsBadge: boolean,
) => void

interface Props {
  data: readonly TalentSubscription[]
  onCloseModal: () => void
  setSubscripeSearch: SubscriptionChoice
}

/** The subscriptions in the drop-down of the index. Still to be built. */
export const TalentSubscribePanel = (_props: Props) => null
