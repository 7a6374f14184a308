/*
 * Tells the server, once an education entry has been saved, how its own guesses compare with what
 * the member kept. Two separate reports take the same editor and saved record: one weighs a
 * predicted school and degree carried in the route, the other hands over the offered skill tags
 * together with those before and after the edit. Each returns without sending anything when it
 * does not apply.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readJson } from '@/core/host/Json'
import { isMemberStudent } from '@/core/member/experiences'
import { tagNames } from '@/core/member/WorkExp'
import { readAs, record } from '@/core/record/record'
import { id, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { ping } from '@/core/tracking/ping'
import { isSameId } from '@/core/util/isSameId'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import type { Saved } from '@/page/profile/edit/editor/saveEdited'
import { analysisPredictTag, EDIT_EDU_EXP } from '@/page/profile/edit/profession/predictTags'

const prediction = record({ sid: id, school: text, degree: number }, 'school')
const confirmed = 2
const corrected = 1

/** Tells the server whether the studies that it had guessed from a résumé were right. */
export async function updatePredictEducation({ route, page }: ExperienceEditor, { exp }: Saved) {
  const confirm_src = route.guideType
  if (confirm_src !== 'guide_complete_edu_exp_by_predict_no_sid') return
  const guess = prediction(readJson<unknown>(route.predictEducation, undefined))
  if (!guess) return
  const { sid, school, degree } = guess
  // All three must agree: the same school with another degree is not right, so is_confirmed goes
  // out as 1 and not 2.
  const isRight = isSameId(sid, exp.sid) && school === exp.school && degree === exp.degree
  const is_confirmed = isRight ? confirmed : corrected
  const query = { ...page.auth_info, sid, school, degree, confirm_src, is_confirmed }
  await kel_get('user/v5/predict_resume_extract_education', query, AppConfig.online_url)
  // Comes after the awaited request, so a rejected kel_get leaves no ping. Here is_confirmed is
  // the boolean, while the query above carries 2 or 1.
  ping('profile_predict_education', {
    req: page.req,
    sid: exp.sid,
    school: exp.school,
    degree: exp.degree,
    predict_sid: sid,
    predict_school: school,
    predict_degree: degree,
    is_confirmed: isRight,
  })
}

const offered = record({ tags: tagNames })

/** Records what a student made of the skills that the server had offered. */
export function tellPredictedTags({ state }: ExperienceEditor, { exp, oldExp, user }: Saved) {
  if (!isMemberStudent(user)) return
  analysisPredictTag({
    path: EDIT_EDU_EXP,
    predictTags: readAs(offered)(state.samples).tags,
    oldSelectTags: oldExp.tags,
    newSelectTags: exp.tags,
    profession2: user.profession2,
    major2: user.major2,
    company: oldExp.school,
    position: oldExp.department,
  })
}
