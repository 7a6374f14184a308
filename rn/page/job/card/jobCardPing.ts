import { attempt } from 'es-toolkit'
import { useEffect } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { type JobPing, ping as sharedPing } from '@/page/job/jobPing'

interface Place {
  /** The list's own way to record. */
  ping?: JobPing
  cardIndex?: number
  /** Somebody looks around without a login. */
  isVisitorPattern?: boolean
}

/** What the records of a card tell of its job, whatever happened. The card works on where its list cannot record. */
export const jobCardPing =
  (
    job: JobCardRecord,
    { ping = sharedPing, cardIndex = -1, isVisitorPattern = false }: Place,
    further?: object,
  ): JobPing =>
  (event_name, fields) => {
    const known = {
      recid: job.recid,
      page_position: cardIndex,
      is_new_job: job.is_new_job,
      job_is_hunter: Boolean(job.hunter_corner),
      ping_version: '0.0.4',
      isVisitorPattern,
      billboard: Boolean(job.billboard_feed_text),
      golden_tag: job.golden_tag ?? 0,
    }
    attempt(() => ping(event_name, { ...known, ...further, ...fields }))
  }

interface Request {
  traceid?: string
  sid?: string
}

/** What a card tells of a company's logo that does not load. */
export const logoErrorOf = ({ id, uid, cid = '', clogo }: JobCardRecord, { traceid = '', sid = '' }: Request) => ({
  traceid,
  jid: id,
  type: 'new_tab',
  from: 'new_tab_job_card',
  u2: uid,
  sid,
  cid,
  clogo,
})

interface Mounting extends Request {
  /** It has been recorded. */
  pingCallBack?: () => void
}

/** Records once that the card stands in its list. */
export function useJobCardMounted(job: JobCardRecord, ping: JobPing, event: string, mounting: Mounting) {
  const tellMounted = useEffectEvent(() => {
    const { sid = '', pingCallBack } = mounting
    ping(event, { jid: job.id, u2: job.uid, sid, cid: job.cid ?? '' })
    attempt(() => pingCallBack?.())
  })
  useEffect(() => tellMounted(), [])
}
