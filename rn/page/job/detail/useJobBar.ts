/*
 * Builds what the title bar shows for one job and hands it to updateBar whenever a part of it
 * changes. The title, the collected mark and the choice of buttons are derived from the detail
 * state and the scroll position; the actions go along as callbacks. Collecting writes its result
 * to the detail state, not to the bar, which hears of it through the effect.
 */
import { useEffect } from 'react'
import { useSending } from '@/core/form/useSending'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { JobDetailValue } from '@/page/job/detail/JobDetailState'
import type { JobBar } from '@/page/job/detail/JobTitleBar'
import { reportJob, shareJob, toggleCollection } from '@/page/job/detail/jobDetailActions'

const route = record({ fr: text })

interface Options {
  ejid: string
  detail: JobDetailValue
  isMyJob: boolean
  /** The name of the job is scrolled out of sight: the bar takes it. */
  isPast: boolean
  updateBar: (bar: JobBar) => void
  dislike: () => void
}

/** Tells the title bar, which stands over all jobs of a page, what this one has for it. */
export function useJobBar({ ejid, detail, isMyJob, isPast, updateBar, ...act }: Options) {
  const context = usePageContext()
  const { fr } = useRoute(route)
  const { job, data, status, ping, dispatch } = detail
  const isShown = status === 'finished' && job !== undefined
  // The fixed title also stands in when the job has scrolled away but has no position to name.
  const title = (isPast && job?.position) || '职位详情'
  const isCollected = Boolean(data?.is_collected)

  const { send: collect } = useSending(async () => {
    // Takes the state before the tap and gives back the one to store.
    const is_collected = await toggleCollection(ejid, isCollected)
    dispatch({ type: 'set-refresh-data', payload: { value: { is_collected } } })
  })
  const share = useTapOnce(() => {
    ping('job_detail_click_share', { source: 'tap' })
    shareJob(context, { ejid, fr })
  })
  const report = useTapOnce(() => reportJob(context, job?.id))
  // Left out of the dependencies below, so a caller may pass a new function at each render without
  // a new update of the bar.
  const dislike = useEffectEvent(act.dislike)
  useEffect(() => {
    const isOthers = isShown && !isMyJob
    // Sharing is open for one's own job too, the other three are not. Until the job has loaded all
    // four are off.
    const rightOptions = { collection: isOthers, share: isShown, report: isOthers, dislike: isOthers }
    updateBar({ ejid, title, rightOptions, isCollected, collect, share, report, dislike })
  }, [updateBar, ejid, title, isShown, isMyJob, isCollected, collect, share, report])
}
