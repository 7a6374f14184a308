import { useEffect, useRef, useState } from 'react'
import { Dimensions } from 'react-native'
import { usePager } from '@/components/tab/usePager'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { entriesOf, isAtEnd, type JobPaging, showNext, withJobs, withoutJob } from '@/page/job/slide/jobPaging'

export interface Slide {
  nowEjid: string
  behaviorType: 'left' | 'right'
  stepLength: number
}

interface Options {
  start: JobPaging
  /** The job that the pager begins with. */
  ejid: string
  /** Answers the jobs behind those that are known. */
  ask: (paging: JobPaging) => Promise<unknown>
  onSlide: (slide: Slide) => void
}

/** The jobs that the member leafs through: one more is made ready with each that comes into view. */
export function useJobPager({ start, ejid, ask, onSlide }: Options) {
  const [paging, setPaging] = useState(start)
  const [status, setStatus] = useState<LoadStatus>('success')
  const latest = useRef(paging)
  const isLoading = useRef(false)
  const change = (next: JobPaging) => {
    latest.current = next
    setPaging(next)
  }

  const loadNext = useEffectEvent(async () => {
    if (isLoading.current) return
    isLoading.current = true
    try {
      // A page may hold nothing but jobs that are known.
      while (isAtEnd(latest.current) && latest.current.hasMore) {
        setStatus('loading')
        const reply = await ask(latest.current)
        latest.current = withJobs(latest.current, reply)
      }
      setStatus('success')
    } catch {
      setStatus('error')
    }
    isLoading.current = false
    change(showNext(latest.current))
  })

  const entries = entriesOf(paging)
  const [width, setWidth] = useState(Dimensions.get('window').width)
  // Behind the last job stands a word about what follows.
  const count = entries.length + 1
  const { scrollProps, activeTab, goToPage } = usePager({
    initialPage: start.known.indexOf(ejid),
    width,
    count,
  })

  const told = useRef(activeTab)
  const nowEjid = entries[activeTab]?.ejid
  const tellSlide = useEffectEvent(onSlide)
  useEffect(() => {
    // The member may be there before the job is.
    const step = told.current - activeTab
    if (!nowEjid || step === 0) return
    told.current = activeTab
    tellSlide({ nowEjid, behaviorType: step > 0 ? 'left' : 'right', stepLength: Math.abs(step) })
  }, [activeTab, nowEjid])

  // Once for each job that comes into view or leaves.
  useEffect(() => {
    if (activeTab >= entries.length - 1) loadNext()
  }, [activeTab, entries.length])

  const remove = useEffectEvent((gone: string) => {
    // One that was passed stays: without it, another job would come into view.
    if (entries.findIndex(({ ejid }) => ejid === gone) < activeTab) return
    const next = withoutJob(latest.current, gone)
    change(next)
    // What stood behind it takes its place, if there is any.
    if (activeTab >= next.shown && isAtEnd(next) && !next.hasMore) goToPage(next.shown - 1, false)
  })
  /** From a job that is still in view: the member may have moved on. */
  const goSlideNext = useEffectEvent((from: string) => {
    if (entries[activeTab]?.ejid === from) goToPage(activeTab + 1)
  })
  return { entries, current: activeTab, status, width, setWidth, scrollProps, loadNext, remove, goSlideNext }
}
