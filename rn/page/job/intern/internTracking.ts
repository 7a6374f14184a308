/*
 * Names the records of the internship zone and hands them to the bridge. The type of an event
 * comes from the values of the constant, so a name that is not listed there does not compile.
 */
import { KTTrack } from '@/core/bridge/KTTrack'
import { DEFAULT_POSITION } from '@/page/job/intern/internApi'
import type { InternJob } from '@/page/job/intern/internRecords'

export const InternshipZoneEvent = {
  JobDirectionSelectClick: 'internship_zone.job_direction_select.click',
  JobDirectionNextClick: 'internship_zone.job_direction_next.click',
  ListClick: 'internship_zone.list.click',
} as const

type EventName = (typeof InternshipZoneEvent)[keyof typeof InternshipZoneEvent]

export const trackInternshipZone = (event: EventName, fields: object) => KTTrack.trackEvent(event, fields)

interface Place {
  job: InternJob
  index: number
  list: { mode: string; position: string; recid: string }
}

/**
 * Index 0 goes out as rank 1. `has_position` is 0 for '全部' and 1 for, say, '产品'.
 */
export const buildListParams = ({ job, index, list: { mode, position, recid } }: Place) => ({
  job_id: job.job_id,
  rank_index: index + 1,
  recid,
  list_mode: mode,
  has_position: Number(position !== DEFAULT_POSITION),
})
