import { AppConfig } from '@/core/config/AppConfig'
import { KeltoNative } from '@/core/host/KeltoNative'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { readAs, record } from '@/core/record/record'
import { id } from '@/core/record/values'
import { kel_post } from '@/core/request/kel_get'
import { appendParams } from '@/core/util/urls'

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
}

/** Begins a talk about a job with who has put it up, and answers its number. */
export async function beginJobTalk(talk: Talk) {
  const path = appendParams('sdk/jobs/job/direct_chat', { ejid: talk.ejid, fr: talk.fr, uid2: talk.uid2 })
  const answer = kel_post(path, null, AppConfig.node).then(readAs(record({ dc_id: id })))
  const { dc_id = 0 } = await showProgressWithDefaultTips(answer)
  return dc_id
}

/** The same, and then the chat itself. Rejects when the server refuses it; the chat then stays closed. */
export async function openJobChat(talk: Talk) {
  await beginJobTalk(talk)
  openHostChat(talk.uid2)
}

/** The profile of who has put a job up. Its button begins the talk about that job. */
export const openJobCreator = (ejid: string, uid: Uid) =>
  open_contact_detail({
    uid,
    from: 'job_detail',
    query: { ejid, uid2: uid, career_mem_job_detail_dc: 1, jobDetailDirectType: 2 },
  })
