import { useEffect, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { BroadcastChannel, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import { ListRequests } from '@/core/list/ListRequests'
import { screenRoute } from '@/core/navigation/screenRoute'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { hasSubscribedJobs, isDue, readSubscriptionState } from '@/page/job/home/guide/guideRequests'
import type { JobTab } from '@/page/job/home/JobTab'
import type { SubscriptionState } from '@/page/job/subscription/subscriptionRequests'

interface Subscription {
  state: SubscriptionState
  showSubscribeTip: boolean
}

/** How long the tip about the subscription stays. */
const tipTime = 3000

/** How the subscription stands, asked anew with each return; the host's menu follows it. */
export function useSubscribeTrack({ list }: JobTab) {
  const [subscription, setSubscription] = useState<Subscription>()
  const [isTipClosed, setTipClosed] = useState(false)
  const [requests] = useState(() => new ListRequests())

  const getSubscribeTrackInfo = useEffectEvent(async () => {
    try {
      const answers = await requests.first(() =>
        Promise.all([readSubscriptionState(), hasSubscribedJobs(), isDue('sdk/jobs/get_show_subscribe_Tip')]),
      )
      if (!answers) return
      const [state, hasJobs, showSubscribeTip] = answers
      setSubscription({ state, showSubscribeTip })
      tellMenu(hasJobs || Boolean(state.sub_state || state.first_state))
    } catch {
      // What is known stays.
    }
  })
  useEffect(() => void list.isAsked.then(getSubscribeTrackInfo), [list])

  const { state, showSubscribeTip = false } = subscription ?? {}
  return {
    state,
    showSubscribeTip: showSubscribeTip && !isTipClosed,
    getSubscribeTrackInfo,
    closeTip: () => setTipClosed(true),
  }
}

/** Where the menu leads that the host has above the tab. */
function tellMenu(isSubscriber: boolean) {
  const web = (path: string) => `${AppConfig.node}jobs/${path}`
  const subscription = screenRoute('SubscribeTrack', { from: 'more' })
  const targets = {
    jobTab_topRight_job_subscribe: isSubscriber ? subscription : web('subscribe_track'),
    jobTab_topRight_setHunting: screenRoute('SetHunting'),
    jobTab_topRight_deliveryRecord: web('c/delivery_record'),
    jobTab_topRight_collectionPosition: web('c/collection_position'),
    jobTab_topRight_settings: web('c/settings'),
  }
  const list = Object.entries(targets).map(([id, target]) => ({ id, target }))
  sendBroadcastAtChannel(BroadcastChannel.Native, 'job_tab_menu_target_changed', list)
}

/**
 * Whether the tip about the subscription shows. It goes by itself, but for members who try something new, and waits for a
 * moment when nothing lies over the tab.
 */
export function useSubscribeTip(
  { state, showSubscribeTip, closeTip }: ReturnType<typeof useSubscribeTrack>,
  isMeasured: boolean,
  { isLoaded, list, showTips }: JobTab,
  isFree: boolean,
) {
  const hasLv3Position = list.filters.hasPositions
  const experience = state?.b_experience_group?.hit_new_experience
  const isMeant = experience === 1 ? hasLv3Position : experience === 2
  const isVisible = showSubscribeTip && isLoaded && isMeant && isMeasured && isFree && !showTips
  const stays = Boolean(state?.hit_experience)

  const close = useEffectEvent(closeTip)
  useEffect(() => {
    if (!isVisible || stays) return
    const timer = setTimeout(close, tipTime)
    return () => clearTimeout(timer)
  }, [isVisible, stays])
  return isVisible
}
