import { AppConfig } from '@/core/config/AppConfig'
import { readRoute } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { isSameId } from '@/core/util/isSameId'
import { sendResume } from '@/page/job/sendResume'
import { serverPaths } from '@/page/person/data/serverPaths'

const route = record({
  jid: text,
  ejid: text,
  /** Of openers for whom `ejid` is something else. */
  req_ejid: text,
  ab_result: text,
  scene: text,
  fr: text,
  mid: text,
  did: text,
  invite_id: text,
  msg_hash: text,
  idkey: text,
  /** Who has offered the job. */
  send_uid: text,
})

/** Tells who has offered the job. Nobody waits for it. */
const followUp = (query: object) =>
  kel_get(serverPaths.guideFollowUp, query, AppConfig.node, { outlivesPage: true }).catch(() => {})

/**
 * A guide that began with a job ends with the resume for it. Answers whether there was one to send. `usual` is whether
 * guides do so, where the route does not say it.
 */
export async function sendGuidedResume(
  { req, auth_info }: Pick<PageContextValue, 'req' | 'auth_info'>,
  fr: string,
  usual?: number | string,
) {
  const { ab_result = usual, scene, jid, req_ejid, ejid = req_ejid, ...offer } = readRoute(req, route)
  if (!isSameId(ab_result, 1) || !(jid || ejid)) return false

  let isRefused = false
  const isSent = await sendResume({
    job: { id: Number(jid) || undefined, ejid },
    fr,
    query: { ...auth_info, jid },
    resume_check: 0,
    success: '已发送简历',
    onRefused: () => {
      isRefused = true
    },
  })
  // Who would rather not reach this employer tells nobody.
  if (!isSent && !isRefused) return true

  const { mid, did, invite_id, msg_hash, idkey, send_uid: u2 } = offer
  const uid = auth_info.u
  // Somebody had asked for the member without a name.
  if (isSameId(scene, 1)) {
    const query = { uid, guide_exp: '1', mid, did, invite_id, intention: 1 }
    kel_get('job/v3/generic_recommend/save_receiver_intention', query, undefined, { outlivesPage: true }).then(
      () => followUp({ uid, u2, mid, jid, fr: 'ask_for_anonymous', invite_id, msg_hash }),
      () => {},
    )
  } else if (isSameId(scene, 2)) {
    followUp({ uid, u2, mid, ejid, idkey, fr: offer.fr, btn: 'msg', reg: '', profile_guide: 0, msg_hash })
  }
  return true
}
