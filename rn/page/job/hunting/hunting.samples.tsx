/*
 * Lists the samples of the two empty-state parts and of the popup. The popup has no prop that
 * opens it, so Opened puts it behind a button that calls its ref.
 */
import { useRef } from 'react'
import { Button } from '@/components/button/Button'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { JobHuntingStatusPopup, type JobHuntingStatusPopupHandle } from '@/page/job/hunting/JobHuntingStatusPopup'
import { JobHunttingEmptyBottom } from '@/page/job/hunting/JobHunttingEmptyBottom'
import { JobHunttingEmptyTop } from '@/page/job/hunting/JobHunttingEmptyTop'
import { ping } from '@/page/job/jobPing'

const open = () => toast('求职偏好')

function Opened() {
  const popup = useRef<JobHuntingStatusPopupHandle>(null)
  return (
    <>
      <Button onClick={() => popup.current?.changeHunting()}>求职状态</Button>
      <JobHuntingStatusPopup ref={popup} ping={ping} onSaved={({ value }) => toast(value)} />
    </>
  )
}

/**
 * The bottom part gets no scroll offset here, so its pill stays at the narrow width of 128.
 */
export default [
  samplesOf(JobHunttingEmptyTop, { 空状态: {} }),
  samplesOf(JobHunttingEmptyBottom, { 平常: { jumpToSetHunting: open } }),
  { name: 'JobHuntingStatusPopup', states: { 弹窗: <Opened /> } },
] satisfies Samples[]
