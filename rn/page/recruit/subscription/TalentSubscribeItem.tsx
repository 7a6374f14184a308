/*
 * Lists subscriptions as rows and opens the `Subscribe` page for the one that was tapped. A tap
 * goes through `chooseSubscription`, which reports it and picks the tab and filter labels; the
 * result is then joined with the recruiter's status, the handed-on route and the whole list into
 * the parameters of that page. Each row also reports the first time it is seen.
 */
import { pick } from 'es-toolkit'
import { useRef } from 'react'
import { FirstShowView } from '@/components/layout/FirstShowView'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { KeltoNative } from '@/core/host/KeltoNative'
import { tellOldHost } from '@/core/message/tellOldHost'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { pingWithSeat } from '@/page/recruit/contact/talentRecords'
import type { SubscribeRoute } from '@/page/recruit/recommend/subscribeRoute'
import { chooseSubscription, type SubscriptionPart } from '@/page/recruit/subscription/chooseSubscription'
import { SubscriptionRow } from '@/page/recruit/subscription/SubscriptionRow'
import { getFullName } from '@/page/recruit/subscription/subscriptionTexts'
import type { TalentSubscription } from '@/page/recruit/subscription/TalentSubscription'
import { handleFormatCompanysToText } from '@/page/recruit/talent/companyGroups'
import type { RecruiterStatus } from '@/page/recruit/talent/recruiterStatus'

interface Props {
  data: readonly TalentSubscription[]
  /** The recruiter's: the opened `Subscribe` page needs some of it. */
  status?: RecruiterStatus
  /** What that page is handed besides. */
  handedOn?: SubscribeRoute
  /** Its moves are new no longer. */
  clearListBadge?: (subscription: TalentSubscription) => void
}

const { Rows } = makeParts(tokens => ({
  Rows: view({ paddingHorizontal: 16, borderRadius: 12, overflow: 'hidden', backgroundColor: tokens['bg-card'] }),
}))

/**
 * Only these keys of `status` travel on; others, such as `can_import_subscribe`, stay behind. A
 * field that `Subscribe` newly needs from the status has to be added here.
 */
const ofStatus = [
  'memberLevel',
  'paymentText',
  'paymentStatus',
  'paymentDisabled',
  'talentBankFeature',
  'jumpMemberCenterFr',
] as const

/** The rows of the member's subscriptions, on their page and in the index. */
export function TalentSubscribeItem({ data, status = {}, handedOn = {}, clearListBadge }: Props) {
  const page = usePageContext()
  // One set for as long as the component is mounted, kept in a ref because filling it must not
  // cause a render. It holds the ids already reported, so a row that is shown again is not counted
  // twice.
  const hadShow = useRef(new Set<unknown>()).current

  const handleInView = (id: TalentSubscription['id']) => {
    if (hadShow.has(id)) return
    hadShow.add(id)
    pingWithSeat('tab3_subscribe_list_item_exposure', { subId: id })
  }
  const handleGoTalentScribe = (subscription: TalentSubscription, part: SubscriptionPart) => {
    // Has to come before `chooseSubscription`, which sends a ping and may clear the badge on the
    // server: a host that cannot open the page must not cause either.
    if (!KeltoNative.open_rn_page) return tellOldHost()
    const { labels, tab, clearsBadge } = chooseSubscription(subscription, part)
    // The request to the server has already been started by `chooseSubscription`; this lets the
    // parent drop the count from its own list without waiting for the reply.
    if (clearsBadge) clearListBadge?.(subscription)
    const titleOf = (entry: TalentSubscription) => ({ [String(entry.id)]: getFullName(entry) })
    // Takes `ejid` and `jid` out of the handed-on `jdinfo`, and copes with there being none.
    const { ejid: _ejid, jid: _jid, ...jdinfo } = (handedOn.jdinfo ?? {}) as Record<string, unknown>
    // Later entries win: `handedOn` overrides `status`, and the `jdinfo` at the end replaces the
    // one inside `handedOn`. Moving that spread below it would bring `ejid` and `jid` back and
    // lose `tsid`.
    openRNPage(page, 'Subscribe', {
      ...pick(status, ofStatus),
      ...handedOn,
      mem_info: page.auth_info.mem_info,
      currentJob: titleOf(subscription),
      jobs: { jobName: data.map(titleOf), jobFilterList: labels },
      otherConditions: {
        data: data.map(entry => ({ ...entry, companys: handleFormatCompanysToText(entry.companys) })),
      },
      currentTabInfo: tab,
      jdinfo: { ...jdinfo, tsid: subscription.id },
    })
  }
  return (
    <Rows>
      {data.map(subscription => (
        <FirstShowView key={subscription.id} onFirstShow={() => handleInView(subscription.id)}>
          <SubscriptionRow subscription={subscription} onPress={handleGoTalentScribe} />
        </FirstShowView>
      ))}
    </Rows>
  )
}
