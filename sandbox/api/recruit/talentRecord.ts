/*
 * Joins what the world knows of a talent, the person behind it, the career and the dealings with
 * the looking member into one flat record. Each call reads the world afresh, so a chat opened or a
 * call made shows in the next list.
 */
import type { Context } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import { getMaxDegree } from '@/core/member/experiences'
import { writtenTo } from '../../world/acquaintances'
import { careers, firstWorkMonth } from '../../world/careers'
import { people } from '../../world/people'
import { recruiterOf } from '../../world/recruit/recruiters'
import { talents } from '../../world/recruit/talents'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { distance, workYears } from '../profile/basic'

/** A talent as the lists of recruiters tell one to the member who looks. */
export function talentRecord(c: Context<ApiEnv>, id: number) {
  const { world, member } = c.var
  const talent = talents(world).get(id)
  const person = people(world).get(id)
  // The id must be in both maps. The `undefined` lets `talentRecords` leave it out, so a list can
  // come back shorter than the ids given.
  if (!talent || !person) return undefined
  const { contact, call, skills, isBare, signal, hasResume, isVerified } = talent
  // A bare talent yields `false` and one without a career `undefined`; `|| {}` makes both an empty
  // object, so the destructuring holds and experience and degree are worked out from nothing.
  const { work_exp, education } = (!isBare && careers(world).get(id)) || {}
  const years = workYears(firstWorkMonth(work_exp), world.start)
  // The same key that `/getDirectChat` adds, member first and then talent; both places must build
  // it alike.
  const isWritten = writtenTo(world).has(`${member.id} ${id}`)
  const dist = distance(c, id)
  const isOlder = recruiterOf(world, member.id).version === 3
  // The contact card comes first so that the fields below win where names meet. The contact button
  // is 2 once written to, otherwise 1 at distance 1, otherwise the talent's own `contact`. `reach`
  // is filled for version 3 alone and its id, 8000 plus the talent's, matches the one in
  // `statusOf`.
  return {
    ...contactCard(person, world, member.id),
    uid: id,
    encode_ktid: `kt-${id}`,
    webuid: `web-${id}`,
    school: person.school,
    gender: person.gender === 'male' ? 1 : 2,
    gender_str: isBare ? '' : person.gender === 'male' ? '男' : '女',
    city: isBare ? '' : person.city,
    degree_str: getMaxDegree(education),
    work_time_str: years ? `${years}年经验` : '',
    dist,
    contact_btn_type: isWritten ? 2 : dist === 1 ? 1 : contact,
    recent_dc_chat: Number(isWritten),
    reach: isOlder ? { reach_type: 1, reach_state: { call_state_new: call.state, reach_id: 8000 + id } } : undefined,
    skill_tags: skills,
    status_tags: signal ? [{ title: '正在看机会' }] : [],
    jd_match_tags: skills.slice(0, 2),
    is_job_hunting_dynamic: Number(Boolean(signal)),
    online_state_new: Number(id % 3 === 0),
    position_judge: Number(isVerified),
    tips_ex: signal && { prefix: '{ta}', content: { text: signal }, suffix: '' },
    resume_target_url: hasResume ? `${AppConfig.node}jobs/resume?uid=${id}` : undefined,
    recall_src: 'match',
  }
}

/** Several, without who is not there. */
export const talentRecords = (c: Context<ApiEnv>, ids: number[]) => ids.flatMap(id => talentRecord(c, id) ?? [])
