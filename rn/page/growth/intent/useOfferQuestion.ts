/*
 * Adds to the shared choice a button that follows the chosen rows, and two ways on: to the gift,
 * or past it. Each way pings before it sends or navigates. jumpToHome closes the question as well,
 * whereas confirm only opens the gift and leaves the question standing.
 */
import { openWebPage } from '@/core/navigation/openSchema'
import { ping } from '@/core/tracking/ping'
import { btnInfoOf, defaultButtons, leadingRow, offerOptions } from '@/page/growth/intent/intentOptions'
import { useIntentChoice } from '@/page/growth/intent/useIntentChoice'

type LeaveKind = 'enter' | 'close' | 'modal'

/** The question whose rows come with gifts of the membership. */
export function useOfferQuestion(code?: string) {
  const choice = useIntentChoice(() => offerOptions(code))
  const { selectOptions, hasChosen, sendChoice, leaveTo } = choice
  const btnInfo = btnInfoOf(selectOptions)

  function jumpToHome(type: LeaveKind) {
    if (type === 'enter' && !hasChosen()) return
    // An 'enter' with a leading row pings 'job' and opens that row's schema; without one, or on
    // 'close', it is 'home' and the default schema.
    const own = type === 'enter' ? leadingRow(selectOptions) : undefined
    if (type === 'modal') ping('opinion_inquiries.wechat_guide.wechat_guide.click', { type: 'close' })
    else {
      const target = own ? 'job' : 'home'
      ping('opinion_inquiries.all.all.click', { version: '1.1', type, pageType: 'vip', target })
    }
    // Closing sends no choice.
    if (type === 'enter') sendChoice()
    leaveTo(own?.schema ?? defaultButtons().schema)
  }

  /** Leads to the gift. Answers whether it does. */
  function confirm() {
    if (!hasChosen()) return false
    ping('opinion_inquiries.all.all.click', { version: '1.1', vipType: btnInfo.clickType, pageType: 'vip' })
    sendChoice()
    openWebPage(btnInfo.link)
    return true
  }
  return { ...choice, btnInfo, jumpToHome, confirm }
}
