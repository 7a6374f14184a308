/*
 * Starts the requests for what a pay component sells and follows them as a load status. The kind
 * of component decides which Refresh actions are dispatched, and the handlers of those actions
 * report back through the onLoaded and onFailed put into their payloads. It runs on mounting, when
 * the kind changes, on `reload`, and whenever the refresh broadcast is heard.
 */
import { useEffect, useState } from 'react'
import { broadcastOf } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { withMemberCommonParams } from '@/core/member/withMemberCommonParams'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { BroadcastEvent, PayComType } from '@/page/member/pay/model/payTypes'
import type { MemberPayDispatch, MemberPayState } from '@/page/member/pay/store/MemberPayState'

const route = record({ fr: text })

/** Every pay component loads anew. */
export const refreshLoadData = broadcastOf({ action: BroadcastEvent.RefreshLoadData })

/**
 * ModalWithMulti stands in both lists, which is why two statuses are needed.
 */
const selling = {
  offers: [PayComType.ModalWithPackage, PayComType.Package, PayComType.ModalWithMulti],
  equities: [PayComType.ModalWithEquity, PayComType.ModalWithMulti],
}

interface Options {
  type?: PayComType
  dispatch: MemberPayDispatch
  modal_id?: string
}

/**
 * Loads what a component of that kind sells. Answers how that stands, and how to ask again. Where packs are sold beside
 * memberships, `packStatus` is theirs.
 */
export function useLoadData({ type, dispatch, modal_id = '' }: Options, onLoaded?: (state: MemberPayState) => void) {
  const { auth_info } = usePageContext()
  const { fr = '' } = useRoute(route)
  const [status, setStatus] = useState<LoadStatus>('loading')
  const [packStatus, setPackStatus] = useState<LoadStatus>('loading')

  const load = useEffectEvent(async (kind: PayComType = PayComType.Modal, isRefresh = false) => {
    const sellsOffers = selling.offers.includes(kind)
    const sellsEquities = selling.equities.includes(kind)
    const follow = (set: typeof setStatus) => {
      // What is shown stays while newer offers are on their way, and when they don't come.
      const turn = (next: LoadStatus) => set(now => (isRefresh && now === 'success' ? now : next))
      // Success is set outright, but an error goes through `turn`: in a refresh, 'success'
      // outlives a failed request, while an earlier 'error' first becomes 'loading'.
      return { turn, onLoaded: () => set('success'), onFailed: () => turn('error') }
    }
    const { turn, ...end } = follow(setStatus)
    // The caller's onLoaded hangs on the main request alone; packs sold beside offers finish
    // without calling it.
    const ends = {
      ...end,
      onLoaded(state: MemberPayState) {
        end.onLoaded()
        onLoaded?.(state)
      },
    }
    const { turn: turnPacks, ...packEnds } = follow(setPackStatus)
    const sellsPopup = kind === PayComType.ModalWithSingleEquity
    // The other kinds show what others of their page have loaded.
    turn(sellsOffers || sellsEquities || sellsPopup ? 'loading' : 'success')
    turnPacks('loading')
    // Intro offers are asked for only where memberships are sold.
    const common = await withMemberCommonParams({}, { include_intro_offer: sellsOffers })
    const { is_google_play = 0 } = common
    // Comes before the requests, so the store has been told of the shop before any of their
    // answers arrive.
    dispatch({ type: 'SetIsGooglePlay', payload: is_google_play })
    if (sellsOffers) dispatch({ type: 'RefreshData', payload: { ...common, fr, ...ends } })
    const params = { auth_info, fr, is_google_play }
    // Packs sold alone report to `status`. Beside offers they report to `packStatus`, which no
    // other kind moves past 'loading'.
    if (sellsEquities) dispatch({ type: 'RefreshEquity', payload: { ...params, ...(sellsOffers ? packEnds : ends) } })
    if (sellsPopup) dispatch({ type: 'RefreshVipCenterPopup', payload: { ...params, modal_id, ...ends } })
  })

  useEffect(() => {
    load(type)
    return refreshLoadData.hear(() => load(type, true))
  }, [type])

  return { status, packStatus, reload: () => load(type) }
}
