/*
 * Turns the selection in the context into a price and a purchase. On iOS and Google Play the
 * phone's shop sells the plan's product; elsewhere an order is created and paid through
 * `buyMembership`. Both run under the same key, by which `isBuying` is read back.
 */
import { isIOS } from '@/core/device/isIOS'
import { toJson } from '@/core/host/Json'
import { usePageContext } from '@/core/page/PageContext'
import { useStillThere } from '@/core/util/useStillThere'
import { createNewMemberOrder } from '@/page/member/page/v2/newMember'
import { usePaySectionContext } from '@/page/member/page/v2/PaySectionProvider'
import { calcSelectedCost } from '@/page/member/page/v2/paySection'
import { buyInShop, buyMembership, isBeingBought } from '@/page/member/pay/buyMembership'
import { placeOrder } from '@/page/member/pay/placeOrder'
import { useIsGooglePlayContext } from '@/page/member/useIsGooglePlay'

/** Sells what the section's state holds, at the price that it shows. Its reader is an observer. */
export function useSectionPurchase() {
  const { react_id } = usePageContext()
  const { is_google_play } = useIsGooglePlayContext()
  const section = usePaySectionContext()
  const { plan_list, selected_plan_id, selected_addon_ids, pay_type, equity_offer, mem_id, fr = '' } = section
  const isThere = useStillThere()

  // The pay type is not part of the key: the same selection paid another way is still the same
  // purchase, and cannot start beside it.
  const key = toJson([mem_id, selected_plan_id, selected_addon_ids])
  const isChosen = selected_plan_id !== '' && !section.calc_price_loading
  // The server's price comes first. If its answer held none, the costs are added up here: a plan
  // of 88 with an add-on of 10 gives 98. While loading there is no price at all.
  const price = isChosen
    ? (section.calc_price_result?.price ??
      calcSelectedCost(plan_list, equity_offer, selected_plan_id, selected_addon_ids))
    : undefined

  async function buy() {
    const product_id = plan_list.find(({ offer_id }) => offer_id === selected_plan_id)?.product_id
    const order = {
      mem_id,
      offer_id: selected_plan_id,
      selected_offer_ids: selected_addon_ids,
      pay_type,
      fr,
      use_iap: isIOS() ? 1 : 0,
      is_google_play,
    }
    if (isIOS() || is_google_play) await buyInShop({ key, product_id, react_id, fr })
    else {
      await buyMembership({
        key,
        order: () => placeOrder(key, pay_type, () => createNewMemberOrder(order)),
        // Read when the order has come, not at the tap, so a page closed in between asks for no
        // money.
        isWanted: () => isThere.current,
      })
    }
  }
  return { price, buy, isBuying: isBeingBought(key) }
}
