/*
 * Shows the upload bar only while the server's answer allows it and nothing has ended it. The
 * answer comes from a record loaded for fr, the end from local state that both the cross and a
 * finished upload set.
 */
import { useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useRecord } from '@/core/list/useRecord'
import { readAs, record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { useTapOnce } from '@/core/util/useTapOnce'
import { AttachResumeUploadTip } from '@/page/job/resume/AttachResumeUploadTip'
import {
  getGoAttachedResumeFrequencyControl,
  goUploadAttachedResume,
  resumeUploaded,
} from '@/page/job/resume/attachedResume'

/**
 * A failed request has already become an empty object here, so the bar stays away and no error
 * arises.
 */
const mayRemind = (fr: string) => getGoAttachedResumeFrequencyControl({ fr }).then(readAs(record({ show: flag })))

/** Over a list: asks for a resume as a file, when the server finds that it is time. */
export function AttachResumeReminder({ fr }: { fr: string }) {
  const { data } = useRecord({ fetcher: mayRemind, filter: fr })
  const [isDone, setDone] = useState(false)
  const upload = useTapOnce(() => goUploadAttachedResume({ from: fr }))
  // A tap on the upload button leaves isDone as it is; only this broadcast tells that a file
  // really arrived.
  useBroadcast(resumeUploaded, () => setDone(true))
  return data?.show && !isDone ? <AttachResumeUploadTip onUpload={upload} onClose={() => setDone(true)} /> : null
}
