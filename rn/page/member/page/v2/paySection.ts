/*
 * Holds the rules for what is selected and what it costs, as pure functions without requests. A
 * new plan list or another plan goes through `withPlan`, which replaces add-ons, pay type and
 * price together; toggling an add-on drops only the price. `useMemberPayV2CalcPrice` sees the
 * changed selection, asks the server and dispatches the result back. Until then
 * `calc_price_loading` tells readers that there is no price to show.
 */
import type { AddOnGroup, CalcPrice, Plan } from '@/page/member/page/v2/newMember'

type OfferId = number | string

export interface PaySection {
  plan_list: readonly Plan[]
  /** Empty while none is chosen. */
  selected_plan_id: OfferId
  selected_addon_ids: readonly OfferId[]
  /** A pay type of the server. */
  pay_type?: string
  /** What can be added to the chosen plan. */
  equity_offer?: AddOnGroup
  calc_price_loading: boolean
  /** Of the selection that is shown. */
  calc_price_result?: CalcPrice
}

export type PaySectionAction =
  | { type: 'set-plan-list'; payload: readonly Plan[] }
  | { type: 'select-plan'; payload: OfferId }
  | { type: 'toggle-addon'; payload: OfferId }
  | { type: 'select-pay-type'; payload: string }
  | { type: 'set-calc-price-loading'; payload: boolean }
  | { type: 'set-calc-price-result'; payload: CalcPrice }

/**
 * An unknown id gives an empty plan, so the callers need no check: it has no add-ons, no pay types
 * and costs 0.
 */
const planOf = (plans: readonly Plan[], id: OfferId): Plan => plans.find(({ offer_id }) => offer_id === id) ?? {}

/** What comes with a plan when it is chosen. */
export function getPlanAddonDefaults(plans: readonly Plan[], id: OfferId) {
  const { equity_offer, default_selected_offer_ids = [] } = planOf(plans, id)
  return { equity_offer, selected_addon_ids: equity_offer?.visible === 0 ? [] : default_selected_offer_ids }
}

export function getDefaultPayType(plans: readonly Plan[], id: OfferId) {
  const { pay_type_list = [] } = planOf(plans, id)
  // `ali_app` wins wherever it stands, else the first one is taken: wx_app, ali_app gives ali_app;
  // wx_app, balance gives wx_app; an empty list gives undefined.
  return (pay_type_list.find(({ pay_type }) => pay_type === 'ali_app') ?? pay_type_list[0])?.pay_type
}

/** In yuan, to the cent. */
export function calcSelectedCost(
  plans: readonly Plan[],
  group: AddOnGroup | undefined,
  id: OfferId,
  addOns: readonly OfferId[],
) {
  // Selected ids that the group does not contain add nothing to the sum.
  const chosen = group?.offer_list?.filter(({ offer_id }) => offer_id !== undefined && addOns.includes(offer_id)) ?? []
  const total = [planOf(plans, id), ...chosen].reduce((sum, { cost = 0 }) => sum + cost, 0)
  // Removes the error of binary fractions: 0.1 + 0.2 is 0.30000000000000004, times 100 rounds to
  // 30, and that gives 0.3.
  return Math.round(total * 100) / 100
}

export const emptySection: PaySection = {
  plan_list: [],
  selected_plan_id: '',
  selected_addon_ids: [],
  calc_price_loading: false,
}

/** Another selection has no price before the server has named it, and waits for none when there is nothing to buy. */
const withPlan = (state: PaySection, id: OfferId): PaySection => ({
  ...state,
  ...getPlanAddonDefaults(state.plan_list, id),
  selected_plan_id: id,
  pay_type: getDefaultPayType(state.plan_list, id),
  calc_price_loading: id !== '',
  calc_price_result: undefined,
})

export function paySectionReducer(state: PaySection, action: PaySectionAction): PaySection {
  switch (action.type) {
    case 'set-plan-list':
      // The new list goes into the state first, because `withPlan` looks up the defaults there. An
      // empty list selects '' and waits for no price.
      return withPlan({ ...state, plan_list: action.payload }, action.payload[0]?.offer_id ?? '')
    case 'select-plan':
      // Choosing the same plan again must keep the state. It would undo the member's add-ons, and
      // with an unchanged selection no new request would start to end the loading.
      return action.payload === state.selected_plan_id ? state : withPlan(state, action.payload)
    case 'toggle-addon': {
      const { selected_addon_ids: before } = state
      const rest = before.filter(id => id !== action.payload)
      // If filtering removed something, the add-on was selected and is now off; otherwise it is
      // appended. With 1 and 2 selected, toggling 2 leaves 1, and toggling 3 gives 1, 2, 3.
      const selected_addon_ids = rest.length < before.length ? rest : [...before, action.payload]
      return { ...state, selected_addon_ids, calc_price_loading: true, calc_price_result: undefined }
    }
    case 'select-pay-type':
      // The price stays, since the pay type is no part of what the price is asked for.
      return { ...state, pay_type: action.payload }
    case 'set-calc-price-loading':
      return { ...state, calc_price_loading: action.payload }
    case 'set-calc-price-result':
      return { ...state, calc_price_loading: false, calc_price_result: action.payload }
  }
}
