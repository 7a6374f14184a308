/*
 * Decides what happens when the member leaves a post, and when the host is to mind screenshots.
 * Both the back button and the returned handler first check whether a warning is due, and then
 * call leave at once or from the dialog. Apart from that, an autorun follows the store and keeps
 * the screenshot listener on just while timed content is visible.
 */
import { autorun } from 'mobx'
import { useEffect } from 'react'
import { KeltoNative } from '@/core/host/KeltoNative'
import { showDialog } from '@/core/message/showDialog'
import { goBack } from '@/core/navigation/goBack'
import { useBackButton } from '@/core/navigation/useBackButton'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import {
  getBurnAfterReadStatus,
  shouldWarnBeforeLeavingLimitedVisible,
  timed,
} from '@/page/content/anonymous/detail/limited/limitedVisibleStatus'
import { circleOutdated } from '@/page/content/circle/circleEvents'

/** The host then minds screenshots of the page. */
const shortLived = 2

/** Leaves the page, as the back button does. A post that shows for a short time is hidden for good, and the member asked first. */
export function useLeaveGossip(store: GossipDetailStore) {
  const { react_id } = usePageContext()

  const leave = async () => {
    const { gossipData: post } = store
    // What was never shown may still be read.
    if (getBurnAfterReadStatus(post) === timed && store.detailContentReady) {
      // Awaited, so the session is used up before circleOutdated is sent and the page closes.
      await store.consumeLimitedVisibleSession(post)
      circleOutdated.send()
    }
    goBack(react_id)
  }
  const handleBackPress = useTapOnce(() => {
    // Content that is not ready counts as hidden, as there is nothing yet that leaving could take
    // away.
    const isHidden = store.limitedVisibleContentHidden || !store.detailContentReady
    if (!shouldWarnBeforeLeavingLimitedVisible(store.gossipData, isHidden)) {
      leave()
      return
    }
    showDialog('', '退出限时可见帖后将自动隐藏主帖内容', [
      { text: '再看看', style: 'cancel' },
      { text: '确定退出', onPress: leave },
    ])
  })
  useBackButton(handleBackPress)

  useEffect(() => {
    let isWatched = false
    const watch = (isOn: boolean) => {
      // The autorun may come to the same answer many times. This keeps each adding paired with one
      // removal.
      if (isOn === isWatched) return
      isWatched = isOn
      // A host without these methods is passed over.
      if (isOn) KeltoNative.addScreenShotListener?.(react_id, shortLived)
      else KeltoNative.removeScreenShotListener?.(react_id, shortLived)
    }
    const stop = autorun(() => {
      const isShown = store.detailContentReady && !store.limitedVisibleContentHidden
      watch(isShown && getBurnAfterReadStatus(store.gossipData) === timed)
    })
    // The autorun has to stop first, or it could switch the listener on again after it was
    // removed.
    return () => {
      stop()
      watch(false)
    }
  }, [store, react_id])
  return handleBackPress
}
