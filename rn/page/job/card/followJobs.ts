import { useEffect } from 'react'
import { hearAll } from '@/core/events/broadcastOf'
import type { Follow } from '@/core/list/Follow'
import { changeRecord } from '@/core/store/sharedRecord'
import { deliveredJobsRead, getDeliveryResumeSuccessIds, saveDeliveryResumeSuccessIds } from '@/page/job/deliveredJobs'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { jobSlid, jobsRefused, resumeDelivered } from '@/page/job/jobBroadcasts'

const delivered = { deliver_status: 1, can_repet_send: 0 }

/**
 * Keeps any list of jobs in step with what the member does about them, on whatever page: one that got a resume says so,
 * one that is not wanted hides, one that was read is paler.
 */
export const followJobs: Follow<JobCardRecord> = change => {
  const mark = (isMeant: (ejid: string) => boolean, fields: JobCardRecord) =>
    change(jobs => {
      for (const job of jobs) {
        const isKnown = Object.entries(fields).every(([name, value]) => job[name as keyof JobCardRecord] === value)
        if (!isKnown && isMeant(job.ejid ?? '')) changeRecord(job, () => Object.assign(job, fields))
      }
    })

  const markDelivered = () => mark(ejid => getDeliveryResumeSuccessIds().has(ejid), delivered)
  markDelivered()
  deliveredJobsRead().then(markDelivered)
  return hearAll(
    resumeDelivered.hear(ejids => {
      // Web pages send resumes too: lists that open later know of them only from here.
      ejids.forEach(saveDeliveryResumeSuccessIds)
      markDelivered()
    }),
    jobSlid.hear(({ nowEjid }) => mark(ejid => ejid === nowEjid, { isSeen: true })),
    jobsRefused.hear(ejids => mark(ejid => ejids.includes(ejid), { hidden: true })),
  )
}

/** The same for a card that may stand in no list. */
export const useFollowedJob = (job: JobCardRecord) => useEffect(() => followJobs(change => change([job])), [job])
