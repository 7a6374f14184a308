import { getBroadcastData } from '@/core/events/getBroadcastData'
import type { PageContextValue } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'

interface VideoPage {
  event: { data?: unknown }
  handlePlayOrPause: (pause: boolean) => void
  context: Pick<PageContextValue, 'react_id'>
}

/** Pauses the full-screen video while its page is covered. The player may be gone already: nobody hears of a failure. */
export function actionToWebview({ event, handlePlayOrPause, context }: VideoPage) {
  try {
    const data = getBroadcastData(event)
    if (!isSameId(data?.react_id, context.react_id)) return
    if (data?.tag === 'onHostPause') handlePlayOrPause(true)
    if (data?.tag === 'onHostResume') handlePlayOrPause(false)
  } catch {}
}
