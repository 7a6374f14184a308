import { useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import type { WorkExp } from '@/core/member/WorkExp'
import { usePageContext } from '@/core/page/PageContext'
import { toDate } from '@/core/util/months'
import { showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'
import { expChanged } from '@/page/profile/edit/editExperience'
import { saveExpDate } from '@/page/profile/edit/save/saveExpDate'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'
import { getOtherOngoingExps } from '@/page/profile/edit/work/ongoingJobs'

/** Before a job that goes on is saved, the member can end the others: asked once. */
export function useOngoingJobs({ exp, myInfo }: Pick<WorkFormProps, 'exp' | 'myInfo'>) {
  const page = usePageContext()
  const [handledExpIds, handle] = useState<readonly (number | string)[]>([])
  const [savePressCount, count] = useState(0)
  const [isShown, show] = useState(false)
  const workExps = getOtherOngoingExps(myInfo, exp, handledExpIds)
  useBroadcast(expChanged, ({ id }) => isShown && handle(ids => [...ids, id]))

  const setEnd = (job: WorkExp) =>
    showExpDateYearMonthPicker(page.react_id, job.start_date ?? '', true, false, false, end_date => {
      void saveExpDate({ ...job, end_date }, page, 'work_end_date')
    })
  return {
    workExps,
    isShown: isShown && workExps.length > 0,
    /** Whether the save has to wait. */
    asks() {
      count(savePressCount + 1)
      const isAsked = workExps.length > 0 && savePressCount === 0 && exp.end_date === toDate
      show(isAsked)
      return isAsked
    },
    answer: (job?: WorkExp) => (job ? setEnd(job) : show(false)),
  }
}
