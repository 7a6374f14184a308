/*
 * Decides whether the host should lay its veil over the tab, and sends it the vertical position to
 * leave open. Once the tab is loaded and the subscription state is known, the gallery is measured
 * and the server is asked. If the tab is covered by then, waits is set, and tryAgain starts over
 * with a fresh measurement when the member returns.
 */
import { runInAction } from 'mobx'
import { type RefObject, useEffect, useRef, useState } from 'react'
import type { View } from 'react-native'
import { BroadcastChannel, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { atLeast } from '@/core/variables/uiVersion'
import { isDue } from '@/page/job/home/guide/guideRequests'
import type { useSubscribeTrack } from '@/page/job/home/guide/useSubscribeTrack'
import type { JobTab } from '@/page/job/home/JobTab'
import { fetchDataByUrl } from '@/page/job/home/jobTabRequests'
import { isPageOnTop } from '@/page/job/isPageOnTop'

/**
 * Hosts below this version are not sent the broadcast.
 */
const hasGuide = atLeast('6.6.66')

const getUserPublish = () =>
  fetchDataByUrl('sdk/jobs/has_user_publish').then(readAs(record({ data: record({ has_job: flag }) })))

/** The host's veil over all but the ways to the member's own. It waits for a member who looks at the tab. */
export function useFeatureGuide(
  tab: JobTab,
  galleryRef: RefObject<View | null>,
  { state, showSubscribeTip }: Pick<ReturnType<typeof useSubscribeTrack>, 'state' | 'showSubscribeTip'>,
) {
  const { react_id, auth_info } = usePageContext()
  const [isMeasured, setMeasured] = useState(false)
  const waits = useRef(false)
  const tries = useRef(0)

  const initLumet = async (offsetY: number) => {
    tries.current += 1
    // Numbers this run, so that one overtaken by a newer measurement can tell and drops its
    // answers.
    const current = tries.current
    const hit_new_experience = state?.b_experience_group?.hit_new_experience ?? 0
    const answers = [isDue('sdk/jobs/get/showTip'), isDue('sdk/jobs/get/showGuide'), getUserPublish()] as const
    const [showTip, showGuide, { data }] = await Promise.all(answers)
    if (current !== tries.current) return
    // Until the server has answered, the next return tries again.
    waits.current = false
    if (showTip) runInAction(() => (tab.shouldUpdateShowTips = true))
    // Any of these ends the matter with waits cleared, so a return does not ask again. The last
    // one only tests that the host has the method; the call itself follows.
    if (!showGuide || !hasGuide(auth_info.version) || hit_new_experience === 2 || !KeltoNative.isTopPage) return

    waits.current = !(await isPageOnTop(react_id))
    if (waits.current) return
    tab.scroll.toTop()
    // With the tip showing, neither the veil nor the mark below goes out, though the tab has been
    // scrolled up.
    if (hit_new_experience === 1 && showSubscribeTip) return
    const guide = { showGuide: data?.has_job ? '1' : '0', offsetY }
    sendBroadcastAtChannel(BroadcastChannel.Native, 'job_new_feature_guide', guide)
    // Sent only after the broadcast, and a failure here does not disturb the guide.
    fetchDataByUrl('sdk/jobs/push/showGuide', { data: '0' }).catch(() => {})
  }
  const measureElement = useEffectEvent(() =>
    galleryRef.current?.measureInWindow((_x, y) => {
      setMeasured(true)
      initLumet(y).catch(() => {})
    }),
  )

  const isShown = tab.isLoaded && state !== undefined
  useEffect(() => {
    if (isShown) measureElement()
  }, [isShown])

  /** The member is back. */
  const tryAgain = () => {
    if (waits.current) measureElement()
  }
  return { isMeasured, tryAgain }
}
