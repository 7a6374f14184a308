/*
 * Loads what the membership page needs: the kinds on sale, the page data, the offers and the price
 * of the selection. Each hook builds a memoized `load` and gives it to `useNewest`, which runs it
 * again when its parameters change and tells it through `isLive` whether its answer still counts.
 * The first three keep their answer locally, while the price goes into the state of the pay
 * section.
 */
import { useCallback, useEffect, useMemo, useState } from 'react'
import { isIOS } from '@/core/device/isIOS'
import { isGooglePlay } from '@/core/member/withMemberCommonParams'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import {
  getNewMemberCalcPrice,
  getNewMemberList,
  getNewMemberOfferInfo,
  getNewMemberPageInit,
  type MemberKind,
  type OfferInfo,
  type PageInit,
} from '@/page/member/page/v2/newMember'
import { usePaySectionContext } from '@/page/member/page/v2/PaySectionProvider'

const route = record({ fr: text })

const use_iap = () => (isIOS() ? 1 : 0)

/** Where the app is from is asked anew for each request. */
const inChannel = async (params: object) => ({ ...params, is_google_play: await isGooglePlay() })

/**
 * Runs it for the newest parameters: what comes for earlier ones, or after the page was closed, changes nothing. Answers
 * how to run it anew.
 */
function useNewest(run: (isLive: () => boolean) => void) {
  // `run` has to be memoized by the caller: a new function in every render would start a new
  // request in every render.
  const [attempt, setAttempt] = useState(0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt runs it anew
  useEffect(() => {
    let isLive = true
    run(() => isLive)
    return () => {
      // React runs this before the next effect and on unmount, so an answer that is still on its
      // way finds itself outdated.
      isLive = false
    }
  }, [run, attempt])
  return () => setAttempt(attempt + 1)
}

function useQuery(mem_id?: number) {
  const { fr = '' } = useRoute(route)
  // The same object is kept while `mem_id` and `fr` stay the same. `load` depends on it, so a mere
  // render asks for nothing.
  return useMemo(() => ({ mem_id: mem_id ?? '', fr, use_iap: use_iap() }), [mem_id, fr])
}

interface Kept<Data> {
  data: Data
  loading: boolean
}

export function useMemberPayV2MemberList() {
  const [{ data, loading }, keep] = useState<Kept<MemberKind[]>>({ data: [], loading: true })
  const load = useCallback((isLive: () => boolean) => {
    // What was loaded before stays in place during a retry; only the flag changes.
    keep(last => ({ ...last, loading: true }))
    getNewMemberList().then(data => isLive() && keep({ data, loading: false }))
  }, [])
  const retry = useNewest(load)
  return { memberList: data, loading, retry }
}

export function useMemberPayV2PageInit(mem_id?: number) {
  const query = useQuery(mem_id)
  const [{ data, loading }, keep] = useState<Kept<PageInit>>({ data: {}, loading: true })
  const load = useCallback(
    (isLive: () => boolean) => {
      const settle = (data: PageInit) => isLive() && keep({ data, loading: false })
      // Without a kind there is nothing to ask for, and the page settles on empty data instead of
      // loading on.
      if (!query.mem_id) return void settle({})
      keep(last => ({ ...last, loading: true }))
      // A failed request already arrives as an empty record. The second handler covers a rejection
      // earlier in the chain, such as from `isGooglePlay`, so that loading ends then, too.
      inChannel(query)
        .then(getNewMemberPageInit)
        .then(settle, () => settle({}))
    },
    [query],
  )
  useNewest(load)
  return { pageInit: data, loading, query }
}

export function useMemberPayV2OfferInfo(mem_id?: number) {
  const query = useQuery(mem_id)
  const [{ data, loading }, keep] = useState<Kept<OfferInfo | null>>({ data: null, loading: true })
  const load = useCallback(
    (isLive: () => boolean) => {
      // `null` means that nothing was loaded yet or the chain was rejected; a request that failed
      // by itself gives an empty record.
      const settle = (data: OfferInfo | null) => isLive() && keep({ data, loading: false })
      if (!query.mem_id) return
      keep(last => ({ ...last, loading: true }))
      inChannel(query)
        .then(getNewMemberOfferInfo)
        .then(settle, () => settle(null))
    },
    [query],
  )
  const retry = useNewest(load)
  return { offerInfo: data, loading, retry }
}

/** Keeps the price of the selection in the section's state. */
export function useMemberPayV2CalcPrice() {
  const { fr: fromRoute = '' } = useRoute(route)
  const { selected_plan_id: offer_id, selected_addon_ids, fr, dispatch } = usePaySectionContext()
  // Loading flag, result and pay type are left out on purpose of the dependencies: the reducer
  // keeps the same array of add-ons when they change, so storing a price does not ask for it
  // again.
  const params = useMemo(
    () => ({ selected_offer_ids: selected_addon_ids, fr: fr || fromRoute, use_iap: use_iap() }),
    [selected_addon_ids, fr, fromRoute],
  )
  const load = useCallback(
    (isLive: () => boolean) => {
      // The empty id stands for no chosen plan, for which the reducer does not wait either.
      if (offer_id === '') return
      dispatch({ type: 'set-calc-price-loading', payload: true })
      inChannel({ ...params, offer_id })
        .then(getNewMemberCalcPrice)
        .then(
          payload => isLive() && dispatch({ type: 'set-calc-price-result', payload }),
          () => isLive() && dispatch({ type: 'set-calc-price-loading', payload: false }),
        )
    },
    [params, offer_id, dispatch],
  )
  useNewest(load)
}
