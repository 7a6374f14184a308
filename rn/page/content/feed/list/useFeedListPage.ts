import { use, useEffect, useRef, useState } from 'react'
import { type ContentConfig, getContentConfig } from '@/core/config/getContentConfig'
import { addLifeCycleListener } from '@/core/events/addLifeCycleListener'
import { hearAll } from '@/core/events/broadcastOf'
import { feedTab, hostRefresh } from '@/core/events/hostRefresh'
import { usePageContext } from '@/core/page/PageContext'
import { PageStateContext } from '@/core/page/PageStateContext'
import { registerExposeListener, unregisterExposeListener } from '@/core/tracking/exposeRecorder'
import { isSameId } from '@/core/util/isSameId'
import type { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import { useScreenshotRecord } from '@/page/content/feed/list/useScreenshotRecord'

export type ReturnReason = 'user_refresh' | 'foreground_refresh' | 'appear_refresh'

interface Options {
  /** None where the lists within the page follow their posts themselves. */
  store?: Pick<FeedListBase, 'listen' | 'actionToImgPreviewChange'>
  /** Names the list in the record of a screenshot. */
  tabName: string
  /** The tab of the host that the page stands in. */
  hostType?: number
  /** Brings the list to its top and loads it anew. The host shows the spinner already when it asked by itself. */
  onRefresh: (reason: ReturnReason) => void
  /** The page is in front again, too early for a refresh. */
  onReturn?: (reason: ReturnReason) => void
  /** The whole app is left, or another page comes over this one. */
  onLeave?: (pause: { background: boolean }) => void
}

const readConfig = async () => (await getContentConfig()).data ?? {}

/** When the app left the front, or when another page came over this one. */
const timeOf = (background: boolean) => (background ? 'backgroundTime' : 'disappearTime')

/** In practice never. */
const defaultInterval = 88_473_600_000

/**
 * What every feed does that stands in a tab of the host: it follows its posts, and is fresh when the member returns.
 * Answers what else such a page may need: the configuration, and how to forget that the member was away.
 */
export function useFeedListPage({ store, tabName, hostType = feedTab, onRefresh, onReturn, onLeave }: Options) {
  const { react_id } = usePageContext()
  useScreenshotRecord(tabName)

  const { isHidden } = use(PageStateContext)
  // In an observer, as pages are, an effect event would stay the first one.
  const latest = useRef({ onRefresh, onReturn, onLeave, isHidden }).current
  Object.assign(latest, { onRefresh, onReturn, onLeave, isHidden })
  // Of several panes only the one in sight is refreshed. Another follows when it is next shown.
  const missed = useRef<ReturnReason>(undefined)
  useEffect(() => {
    if (isHidden || !missed.current) return
    latest.onRefresh(missed.current)
    missed.current = undefined
  }, [isHidden, latest])

  const [contentConfig] = useState(readConfig)
  // The first pause counts, until a return has used it.
  const privateConfig = useRef({ backgroundTime: 0, disappearTime: 0 }).current

  useEffect(() => {
    const comeBack = (reason: ReturnReason, away: number, interval = defaultInterval) => {
      if (away < interval * 1000) latest.onReturn?.(reason)
      else if (latest.isHidden) missed.current = reason
      else latest.onRefresh(reason)
    }
    let config: ContentConfig = {}
    contentConfig.then(read => {
      config = read
    })
    registerExposeListener()
    const lifeCycle = addLifeCycleListener({
      react_id,
      onHostPause({ background }) {
        privateConfig[timeOf(background)] ||= Date.now()
        latest.onLeave?.({ background })
      },
      onHostResume({ background }) {
        const since = privateConfig[timeOf(background)]
        privateConfig[timeOf(background)] = 0
        const away = since && Date.now() - since
        if (background) comeBack('foreground_refresh', away, config.foreground_refresh_interval)
        else comeBack('appear_refresh', away, config.appear_refresh_interval)
      },
    })
    const stop = hearAll(
      ...(store ? [store.listen(), imagePreviewChanged.hear(store.actionToImgPreviewChange)] : []),
      hostRefresh.asked.hear(page => {
        const isMeant = page.hosttype === hostType && isSameId(page.react_id, react_id)
        if (isMeant && !latest.isHidden) latest.onRefresh('user_refresh')
      }),
    )
    return () => {
      stop()
      lifeCycle.remove()
      unregisterExposeListener()
    }
  }, [store, react_id, hostType, contentConfig, privateConfig, latest])

  return { contentConfig, forgetAbsence: () => Object.assign(privateConfig, { backgroundTime: 0, disappearTime: 0 }) }
}
