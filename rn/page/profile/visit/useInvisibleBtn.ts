/*
 * Works out the extra button of a visitor's card: whether it offers an unseen visit, what it reads
 * and where a tap leads. The viewer and the place come from the visitor's context, the blur rule
 * and the server's display from useVisitorRules.
 */
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useOpenNode } from '@/page/profile/visit/useOpenNode'
import { useVisitorRules } from '@/page/profile/visit/useVisitorBlurState'
import { useVisitorContext } from '@/page/profile/visit/VisitorContextProvider'
import { invisibleText, isMember } from '@/page/profile/visit/visitorRules'

/** The button that offers to visit unseen, or to see who hides behind a card. For an observer. */
export function useInvisibleBtn() {
  const page = usePageContext()
  const { card, mycard, switchTabIndex, cardIndex } = useVisitorContext()
  const { blurShow, display } = useVisitorRules()
  const openNode = useOpenNode()
  // Members don't get this variant, nor does a list where switchTabIndex is not 1. Otherwise the
  // label falls back to blurShow.
  const isInvisibleBtn = !isMember(mycard) && switchTabIndex === 1

  const jumpToMember = (from: string) => {
    ping('profile_visit_history.not_member_invisible.see_who.click', { u2: card.card.id, from })
    // A target from the server goes before the default page.
    if (display?.click_target_btn) openSchema(page, display.click_target_btn)
    else openNode('uh_memlist', { fr: from })
  }
  return { isInvisibleBtn, blurShow, buttonText: invisibleText(isInvisibleBtn, blurShow, cardIndex), jumpToMember }
}
