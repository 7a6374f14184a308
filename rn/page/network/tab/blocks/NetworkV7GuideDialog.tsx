/*
 * Shows a dialog that invites the member to meet colleagues from a former or present job, and
 * remembers by a stored mark that it was answered. First the mark is read, then the guide info is
 * asked for, and the dialog appears once a company is known. Both ways out go through press, which
 * logs, hides and sets the mark.
 */
import { useEffect, useState } from 'react'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { usePageContext } from '@/core/page/PageContext'
import { useShownInFront } from '@/core/page/useShownInFront'
import { readBooleanByUser, writeBooleanByUser } from '@/core/storage/memberMarks'
import { useFetchGuideInfo } from '@/page/network/data/networkData'
import { network_ping_v7 } from '@/page/network/network_ping_v7'
import { openTinder } from '@/page/network/open/swipeCardOpeners'

const wasGuided = 'network_v7_guided'

/** Leads a member once to the colleagues of a job. */
export function NetworkV7GuideDialog() {
  const { req } = usePageContext()
  // False until the storage has answered, so a member who has been guided doesn't see the dialog
  // flash up.
  const [isNew, setNew] = useState(false)
  useEffect(() => {
    readBooleanByUser(wasGuided, false, isOld => setNew(!isOld))
  }, [])
  const { data: firstGuideInfo } = useFetchGuideInfo(!isNew)
  const { id: exp_id, cid, company, start_date, end_date } = firstGuideInfo?.rec_colleagues?.work_exp ?? {}
  // The text names the company, so without one the dialog stays hidden and the mark unset.
  const visible = useShownInFront(isNew && Boolean(company))

  const press = (action: 'look' | 'close') => {
    network_ping_v7({
      event_name: 'network_tab_v7_guide_dialog',
      ping_type: 'click',
      req,
      dialog_type: 'rec_colleagues',
      action,
      style: 'aggregation',
    })
    setNew(false)
    // Written on closing as well as on going, so either answer is the last one asked for.
    writeBooleanByUser(wasGuided, true)
    if (action !== 'look') return
    const fr = 'network_tab_guide_before_v7_colleague'
    // The cards open a second after the dialog was told to hide, not on top of it.
    setTimeout(() => openTinder({ fr, cid, company, start_date, end_date, type: 'work', exp_id }), 1000)
  }
  return (
    <ConfirmDialog
      visible={visible}
      title="认识更多同事"
      contentText={`${company}的同事正在栖栖上，选几位结成好友，人脉从这里开始`}
      singleBtn
      okText="去看看"
      onOk={() => press('look')}
      onRequestClose={() => press('close')}
    />
  )
}
