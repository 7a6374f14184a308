/*
 * Carries out one entry of the post's menu. The click is recorded first, then the type is looked
 * up among the actions of this page. An entry with a `state` changes who may see the post, and the
 * rest goes to `handleGossipCommonUnwillAction`. The gifts, the chat, the question and the share
 * panel go through `afterSheet`, since the caller has only just hidden the menu.
 */
import { afterSheet } from '@/core/message/afterSheet'
import { showDialog } from '@/core/message/showDialog'
import type { PageContextValue } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { menuTypes } from '@/page/content/anonymous/detail/detailMenu'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { delGossipVote } from '@/page/content/anonymous/detail/menu/delGossipVote'
import { contentFields } from '@/page/content/anonymous/detail/menu/menuRecords'
import type { ReferendumStore } from '@/page/content/anonymous/detail/referendum/ReferendumStore'
import { requestAuthorize } from '@/page/content/gossip/actions/authorize'
import { handleGossipCommonUnwillAction } from '@/page/content/gossip/actions/handleGossipCommonUnwillAction'
import { openAnonymousChat } from '@/page/content/gossip/open/openAnonymousChat'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

interface Page {
  context: PageContextValue
  detailStore: GossipDetailStore
  referendumStore: ReferendumStore
  isCompanyCircle: boolean
  openGifts: () => void
}

/** Does what an entry of the menu on the page of an anonymous post says. */
export function chooseDetailEntry(unWill: UnwillEntry, tip: string | undefined, page: Page) {
  const { context, detailStore, referendumStore, isCompanyCircle, openGifts } = page
  const { react_id } = context
  const { gossipData: gossip } = detailStore
  const { id, empid } = gossip
  const { type = 0, state, text = '', desc } = unWill
  trackEvent('detail_page_menu_click', { action_type: type, ...contentFields(gossip) })

  // Looked up before `state`, so an entry of a type listed here runs its own action even if it
  // carries a state.
  const own: Record<number, () => void> = {
    // Needs no `afterSheet`: `delGossipVote` itself waits 300 ms for the menu to close.
    [menuTypes.referendum]: () => delGossipVote({ react_id, detailStore, referendumStore }),
    [menuTypes.gift]: () => afterSheet(openGifts),
    [menuTypes.chat]: () =>
      afterSheet(() =>
        openAnonymousChat({
          context,
          mpid: id,
          empid,
          fr: 'gossip_detail_more',
          room_origin: isCompanyCircle ? 1 : 0,
        }),
      ),
    [menuTypes.pick]: () => detailStore.changeExcellentGossip(1),
    [menuTypes.takePickBack]: () => detailStore.changeExcellentGossip(0),
  }
  // An entry without a type is looked up as 0. Below, a `state` of 0 still counts as one: only
  // undefined leads on to the common action.
  const act = own[type]
  if (act) act()
  else if (state !== undefined)
    afterSheet(() => changeGossipVisible(detailStore, state, desc || text, gossip.combo_circle_type === 'intern'))
  else
    handleGossipCommonUnwillAction({
      context,
      unWill,
      tip,
      gossip,
      closePage: true,
      shareCard: () => afterSheet(() => openSharePanel(detailStore, 'more')),
    })
}

function openSharePanel(detailStore: GossipDetailStore, from: string) {
  // The panel opens only if `requestAuthorize` returns something falsy. Otherwise the matter ends
  // with that call.
  if (!requestAuthorize('SHARE', detailStore.gossipData)) detailStore.changeSharePanelStatus(true, { from })
}

/** Who may see the post in its circle. The member is asked first. */
function changeGossipVisible(detailStore: GossipDetailStore, state: unknown, question: string, isIntern = false) {
  // The method is taken off the store and later called bare, so both have to work without `this`.
  const change = isIntern ? detailStore.changeInternGossipVisible : detailStore.changeCompanyGossipVisible
  showDialog(question, '', [
    { text: '取消', style: 'cancel' },
    { text: '确认', style: 'default', onPress: () => change(state) },
  ])
}
