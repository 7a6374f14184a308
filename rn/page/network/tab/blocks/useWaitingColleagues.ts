import { useRef, useState } from 'react'
import { broadcastOf } from '@/core/events/broadcastOf'
import { pageSwitched } from '@/core/events/pageSwitch'
import { useBroadcast } from '@/core/events/useBroadcast'
import { readJson } from '@/core/host/Json'
import { record } from '@/core/record/record'
import { id, listOf, number, text } from '@/core/record/values'
import { ping } from '@/core/tracking/ping'
import { serverPaths } from '@/page/network/data/serverPaths'
import { useNetworkRequest } from '@/page/network/data/useNetworkRequest'
import { useArrival } from '@/page/network/module/ArriveTogether'
import { taskAnsweredInTab } from '@/page/network/request/PendingTasksStore'

/** The member has picked somebody on the page behind the card, or passed over. */
const swipeCardUsed = broadcastOf({ action: 'network_recommend_tinder_card_operate' })

const waitingColleagues = record({
  title: text,
  total: number,
  work_exp: record({ id, cid: id, company: text }),
  cname: text,
  avatars: listOf(text),
})

/** Colleagues who wait to become friends. Once the member was shown them, the next request that is answered brings others. */
export function useWaitingColleagues(d1count: number) {
  const { data, mutate } = useNetworkRequest(serverPaths.waitingColleagues, waitingColleagues, { fallback: {} })
  const [isHidden, setHidden] = useState(false)
  const state = useRef({ isSeen: false, mayReload: false }).current
  useArrival(data === undefined)

  useBroadcast(pageSwitched, () => {
    if (state.isSeen) setHidden(true)
    state.mayReload = true
  })
  useBroadcast(swipeCardUsed, () => {
    Object.assign(state, { isSeen: true, mayReload: true })
    setHidden(true)
  })
  const bringOthers = async () => {
    state.isSeen = false
    await mutate()
    // The member may have been shown others meanwhile.
    if (!state.isSeen) setHidden(false)
  }
  useBroadcast(taskAnsweredInTab, answered => {
    if (!answered || !state.mayReload) return
    state.mayReload = false
    if (state.isSeen) bringOthers()
    const { type: click_type } = readJson(answered, { type: '' })
    ping('network_tab_tinder_friend_message_card_click', { d1count, click_type })
  })

  const markSeen = () => {
    state.isSeen = true
  }
  // The server's own words need no number.
  const isWorthTelling = Boolean(data?.title || data?.total)
  return { colleagues: !isHidden && isWorthTelling ? data : undefined, markSeen }
}
