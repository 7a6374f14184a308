/*
 * Turns the host's badge events into entries that a list can show. Two events carry the same
 * record, and both pass through badgeChangedPayload, which adds the text, the target and the
 * pings. Nothing is kept here: a listener hears what comes after it was added, and syncBadgeInfo
 * asks the host to count.
 */
import { BroadcastEvent_BadgeCallback, BroadcastEvent_BadgeChange } from '@/core/events/eventNames'
import { hostEventOf } from '@/core/events/hostEventOf'
import { KeltoNative } from '@/core/host/KeltoNative'
import { screenRoute } from '@/core/navigation/screenRoute'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, number, text } from '@/core/record/values'
import { getPingSchema } from '@/core/tracking/pingUrls'
import { uniqueId } from '@/core/util/uniqueId'

const companyBadge = record({ company_tab: number, company_tab_dot: flag, company_avatar: text })

export interface CompanyBadge extends Shaped<typeof companyBadge> {}

/** How many notices of companies wait, as a list shows it. */
export type CompanyNoticeEntry = ReturnType<typeof badgeChangedPayload>

const changed = hostEventOf(BroadcastEvent_BadgeChange, companyBadge)
const toldAgain = hostEventOf(BroadcastEvent_BadgeCallback, companyBadge)

const target = screenRoute('CompanyNoticeList', { fr: 'bprofile_company_feed_list' })

/**
 * A missing count becomes 0 and still gives an entry, so whoever shows it decides whether 0 is
 * worth showing. Only the text is capped: 99 reads 99条消息通知 and 100 reads 99+条消息通知, while count and
 * the pings keep 100. The key is made anew at each call, so it cannot tell whether two entries say
 * the same.
 */
function badgeChangedPayload({ company_tab: count = 0, company_tab_dot, company_avatar }: CompanyBadge) {
  const pingOf = (action: string) => [getPingSchema('company_notice_badge', { action, notice_num: count })]
  return {
    name: 'badge',
    key: uniqueId(),
    count,
    tab_dot: company_tab_dot,
    icon: company_avatar,
    text: `${count > 99 ? '99+' : count}条消息通知`,
    target,
    show_pings: pingOf('show'),
    click_pings: pingOf('click'),
  }
}

type Listener = (entry: CompanyNoticeEntry) => void

export const CompanyNoticeBadge = {
  /** The host counts anew. */
  syncBadgeInfo: () => KeltoNative.syncBadgeModel?.(),
  // The caller keeps the returned object and calls remove to stop hearing.
  addBadgeChangeListener: (hear: Listener) => ({ remove: changed.hear(badge => hear(badgeChangedPayload(badge))) }),
  addBadgeCallbackListener: (hear: Listener) => ({ remove: toldAgain.hear(badge => hear(badgeChangedPayload(badge))) }),
  badgeChangedPayload,
}
