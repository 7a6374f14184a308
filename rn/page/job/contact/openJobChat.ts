import { AppConfig } from '@/core/config/AppConfig'
import { KeltoNative } from '@/core/host/KeltoNative'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { readAs, record } from '@/core/record/record'
import { id } from '@/core/record/values'
import { kel_post } from '@/core/request/kel_get'
import { appendParams } from '@/core/util/urls'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { mayReachEmployer } from '@/page/job/mayReachEmployer'

type Uid = number | string | undefined

interface Known {
  /** Of the talk that there is. */
  mid?: number | string
  isAnonymous?: boolean
}

/** The host's chat with a member. */
export const openHostChat = (uid: Uid, { mid, isAnonymous = false }: Known = {}) =>
  KeltoNative.chat?.(mid, String(uid ?? ''), isAnonymous, undefined, false)

interface Talk {
  ejid?: string
  /** The source that the request tells. */
  fr?: string
  /** Who has put the job up. */
  uid2?: Uid
  /** Where more of it is known. */
  job?: JobCardRecord
}

/** Begins a talk about a job with who has put it up, and answers its number; nothing where the member thinks better of it. */
export async function beginJobTalk(talk: Talk) {
  if (!(await mayReachEmployer({ ejid: talk.ejid, ...talk.job }, '和它的招聘方聊这个职位'))) return undefined
  const path = appendParams('sdk/jobs/job/direct_chat', { ejid: talk.ejid, fr: talk.fr, uid2: talk.uid2 })
  const answer = kel_post(path, null, AppConfig.node).then(readAs(record({ dc_id: id })))
  const { dc_id = 0 } = await showProgressWithDefaultTips(answer)
  return dc_id
}

/** The same, and then the chat itself. Answers whether it is open; rejects when the server refuses it. */
export async function openJobChat(talk: Talk) {
  const hasBegun = (await beginJobTalk(talk)) !== undefined
  if (hasBegun) openHostChat(talk.uid2)
  return hasBegun
}

/** The profile of who has put a job up. Its button begins the talk about that job. */
export const openJobCreator = (ejid: string, uid: Uid) =>
  open_contact_detail({
    uid,
    from: 'job_detail',
    query: { ejid, uid2: uid, career_mem_job_detail_dc: 1, jobDetailDirectType: 2 },
  })
