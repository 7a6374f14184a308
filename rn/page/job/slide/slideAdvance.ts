import { useEffect, useRef } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { broadcastOf } from '@/core/events/broadcastOf'
import { usePageSwitch } from '@/core/events/pageSwitch'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'

const route = record({ autoAdvance: number, recommendState: number })

/** For web pages that show the same list. */
const jobSlideNext = broadcastOf<undefined>({ action: 'job_detail_slide_next' })

/** With the route's field set, the member has time to read what the resume has led to. */
const readingTime = 2000

const resumeEditors = ['profile/my_resume_edit', 'resume'].flatMap(path =>
  [AppConfig.public_web, AppConfig.node].map(host => host + path),
)

/** Whether a page's name, as the host tells it, is the address of one on which resumes are completed. */
export function isResumeEditor(kt_page_name = '') {
  try {
    return resumeEditors.includes(decodeURIComponent(kt_page_name).split(/[?#]/)[0] ?? '')
  } catch {
    return false
  }
}

interface Options {
  ejid: string
  /** Among others: the list moves. */
  slideList: boolean
  goSlideNext?: (ejid: string) => void
}

/** Moves the list on once for each job, after its resume or when the member comes back from completing it. */
export function useSlideAdvance({ ejid, slideList, goSlideNext }: Options) {
  const { autoAdvance, recommendState } = useRoute(route)
  const hasAdvanced = useRef(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const goNextSlideJob = useEffectEvent(() => {
    if (hasAdvanced.current) return
    hasAdvanced.current = true
    if (!slideList) return
    const advance = () => {
      goSlideNext?.(ejid)
      jobSlideNext.send(undefined)
    }
    if (autoAdvance === 1) timer.current = setTimeout(advance, readingTime)
    else advance()
  })

  usePageSwitch((left, entered) => {
    const isBack = isResumeEditor(left.kt_page_name) && entered.kt_page_name === 'job_detail_slide_list'
    if (isBack && left.ejid === ejid && recommendState !== 1) goNextSlideJob()
  })
  return goNextSlideJob
}
