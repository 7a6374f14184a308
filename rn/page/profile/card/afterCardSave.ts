/*
 * Reads the route of a saved card's page and decides what opens next. `destTarget` comes first,
 * then the guide, then the rank page or the completion guide. Except in the guide, the page closes
 * itself at the end, also when nothing else was opened.
 */
import { readRoute } from '@/core/config/routeFields'
import { readUserV3 } from '@/core/member/UserV3'
import { goBack, leavingPages } from '@/core/navigation/goBack'
import { openGuideCompleteUserInfo } from '@/core/navigation/openers/openGuideCompleteUserInfo'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { finishCurrentStep } from '@/core/share/workflow'
import type { BusinessCard } from '@/page/person/card/complete_business_card'

const route = record({ destTarget: text, scene: text, from: text, fromChain: text, onlyBusinessCard: text })
const name = 'BusinessCard_onSaveCallback'

/** Leaves a page whose card was saved, to wherever its route leads. The first that applies is all that happens. */
export function BusinessCard_onSaveCallback(
  res: { user?: object } | undefined,
  card: BusinessCard,
  context: PageContextValue,
) {
  const { react_id, req, auth_info } = context
  const { destTarget, scene, from, fromChain, onlyBusinessCard } = readRoute(req, route)
  if (destTarget) openSchema(context, destTarget)
  else if (scene === 'guide' || from === 'my_tab_auth_guide') {
    // The workflow takes over from here: the page is noted as leaving, and the return skips the
    // `goBack` below.
    leavingPages().add(react_id)
    return finishCurrentStep(react_id)
  } else if (onlyBusinessCard !== '1' && res) {
    if (from === 'rank_guide') openNodePage('contact/rank_detail', { u2: auth_info.u })
    else {
      // The chain grows by this step: with `from` 'a' and no `fromChain` it becomes
      // 'a,BusinessCard_onSaveCallback'.
      const { profession2, major2 } = card
      openGuideCompleteUserInfo({
        myInfo: readUserV3(res.user),
        pageName: 'business',
        from: name,
        fromChain: `${fromChain || from || ''},${name}`,
        profession2,
        major2,
      })
    }
  }
  // Reached directly when `onlyBusinessCard` is '1' or the save gave no result.
  goBack(react_id)
}
