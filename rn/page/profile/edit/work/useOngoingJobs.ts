import { useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import type { WorkExp } from '@/core/member/WorkExp'
import { afterSheet } from '@/core/message/afterSheet'
import { usePageContext } from '@/core/page/PageContext'
import { toDate } from '@/core/util/months'
import { expChanged } from '@/page/person/editExperience'
import { showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'
import { saveExpDate } from '@/page/profile/edit/save/saveExpDate'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'
import { getOtherOngoingExps } from '@/page/profile/edit/work/ongoingJobs'

type Id = number | string

/** Before a job that goes on is saved, the member can end the others: asked once. Once all have ended, `save` goes on. */
export function useOngoingJobs({ exp, myInfo }: Pick<WorkFormProps, 'exp' | 'myInfo'>, save: () => void) {
  const page = usePageContext()
  const [handledExpIds, handle] = useState<readonly Id[]>([])
  const [pressedIds, press] = useState<readonly unknown[]>([])
  const [savePressCount, count] = useState(0)
  const [isWaiting, wait] = useState(false)
  const workExps = getOtherOngoingExps(myInfo, exp, handledExpIds)

  useBroadcast(expChanged, ({ id }) => {
    if (!isWaiting || !id) return
    const handled = [...handledExpIds, id]
    handle(handled)
    if (getOtherOngoingExps(myInfo, exp, handled).length > 0) return
    wait(false)
    save()
  })

  const setEnd = (job: WorkExp) => {
    press([...pressedIds, job.id])
    afterSheet(() =>
      showExpDateYearMonthPicker(page.react_id, job.start_date ?? '', true, false, false, end_date => {
        void saveExpDate({ ...job, end_date }, page, 'work_end_date')
      }),
    )
  }
  return {
    workExps,
    // A pressed row is gone from the popup, whether or not a month is then chosen.
    isShown: isWaiting && workExps.some(({ id }) => !pressedIds.includes(id)),
    /** Whether the save has to wait. */
    asks() {
      count(savePressCount + 1)
      const isAsked = workExps.length > 0 && savePressCount === 0 && exp.end_date === toDate
      wait(isAsked)
      return isAsked
    },
    answer: (job?: WorkExp) => (job ? setEnd(job) : wait(false)),
  }
}
