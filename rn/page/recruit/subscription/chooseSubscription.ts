import { readAs, record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { pingWithSeat } from '@/page/recruit/contact/talentRecords'
import type { RecommendTab } from '@/page/recruit/recommend/RecommendTabs'
import { subscriptionSeen } from '@/page/recruit/recruiterBroadcasts'
import { getNewMoves } from '@/page/recruit/subscription/subscriptionTexts'
import type { TalentSubscription } from '@/page/recruit/subscription/TalentSubscription'
import { handleFormatCompanysToText } from '@/page/recruit/talent/companyGroups'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

/** Which part of a row was tapped: its name, how many were looked at, or who has moved. */
export type SubscriptionPart = 'title' | 'browse' | 'trend'

interface Choice {
  /** Labels of the filter chips. */
  labels: readonly string[]
  tab: RecommendTab
  clearsBadge: boolean
}

const labels: Record<SubscriptionPart, readonly string[]> = {
  title: [],
  browse: ['近期未查看'],
  trend: ['近期有动向'],
}

/** What a tap on a subscription shows. New moves open their own tab, and are new no longer. */
export function chooseSubscription(subscription: TalentSubscription, part: SubscriptionPart): Choice {
  pingWithSeat(`tab3_subscribe_list_${part}`, {})
  const clearsBadge = part === 'trend' && getNewMoves(subscription) !== ''
  if (clearsBadge) handleClearDynamicBadge(subscription)
  return { labels: labels[part], tab: clearsBadge ? 'talentTrend' : 'talentList', clearsBadge }
}

const answer = readAs(record({ data: record({ code: number }) }))

/** Nobody waits for it. */
async function handleClearDynamicBadge(subscription: TalentSubscription) {
  const { id, companys } = subscription
  try {
    const reply = await workbenchGet('sdk/jobs/dynamic_clear_badge', { id, is_has_dynamic: 1 })
    const told = { ...subscription, id, companys: handleFormatCompanysToText(companys) }
    if (answer(reply).data?.code === 0) subscriptionSeen.send(told)
  } catch {
    // The count comes back with the next answer.
  }
}
