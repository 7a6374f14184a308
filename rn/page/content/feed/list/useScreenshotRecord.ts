/*
 * Records a screenshot for the page that was in sight when the broadcast came. The pane's own
 * state is checked first, then the host is asked whether the page is on top.
 */
import { use } from 'react'
import { broadcastOf } from '@/core/events/broadcastOf'
import { useBroadcast } from '@/core/events/useBroadcast'
import { readHostJson } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { PageStateContext } from '@/core/page/PageStateContext'
import { trackEvent } from '@/core/tracking/trackEvent'

const screenshotTaken = broadcastOf<unknown>({ action: 'action.takescreenshot' })

/** The member took a picture of the screen while this page was on it. */
export function useScreenshotRecord(tab_name: string, scene = 'feed_list') {
  const { react_id } = usePageContext()
  const { isHidden } = use(PageStateContext)
  useBroadcast(screenshotTaken, async () => {
    // A hidden pane stops here, before the host is asked at all.
    if (isHidden) return
    // Any result but 1 sends no record.
    const { result } = await readHostJson({ result: 0 }, KeltoNative.isTopPage, react_id)
    if (result === 1) trackEvent('content_screenshot', { scene, tab_name })
  })
}
