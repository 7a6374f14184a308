import type { Follow } from '@/core/list/Follow'
import { useRecord } from '@/core/list/useRecord'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number } from '@/core/record/values'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { subscriptionSeen } from '@/page/recruit/recruiterBroadcasts'
import { serverPaths } from '@/page/recruit/serverPaths'
import { type TalentSubscription, talentSubscription } from '@/page/recruit/subscription/TalentSubscription'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

const found = record({
  list: listOf(talentSubscription),
  /** 1: the recruiter works with subscriptions alone. */
  can_show: number,
  subscribe_max_count: number,
  subscribe_current_count: number,
})
export interface Subscriptions extends Shaped<typeof found> {}

export const fetchSubscriptions = async (): Promise<Subscriptions> =>
  readAs(record({ data: found }))(await workbenchGet(serverPaths.subscriptions)).data ?? {}

/** Its moves have been looked at: none of them is new any more. */
export function dropNewMoves(list: readonly TalentSubscription[] = [], id: TalentSubscription['id']) {
  for (const subscription of list) {
    if (!isSameId(subscription.id, id)) continue
    const statistics_new_add = { ...subscription.statistics_new_add, has_dynamic_cnt: 0 }
    changeRecord(subscription, () => Object.assign(subscription, { statistics_new_add }))
  }
}

const followSubscriptions: Follow<Subscriptions> = change =>
  subscriptionSeen.hear(({ id }) =>
    change(answers => {
      for (const { list } of answers) dropNewMoves(list, id)
    }),
  )

/** What the recruiter looks for, in step with other pages. */
export const useSubscriptions = () => useRecord({ fetcher: fetchSubscriptions, follow: followSubscriptions })

/** Whether there is no room for a further one. */
export const isFull = ({ subscribe_max_count: most, subscribe_current_count: count = 0 }: Subscriptions) =>
  most !== undefined && count >= most
