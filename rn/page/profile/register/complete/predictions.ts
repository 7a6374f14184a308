/*
 * Fills gaps in a newcomer's record with guesses for region, profession and direction. Each
 * function first checks that its guess is needed and that the field it starts from is there, then
 * asks the server and writes to the editor. A failed request comes back as undefined and changes
 * nothing. The record can change during a request, so the region and direction guesses look at it
 * again before they write.
 */
import { omit } from 'es-toolkit'
import { AppConfig } from '@/core/config/AppConfig'
import {
  getProfessionOrMajorIds,
  hasMajorOrProfession,
  isMajorValid,
  isProfessionValid,
  isStudent,
} from '@/core/member/professionPath'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { post } from '@/core/request/formPost'
import { parse_json } from '@/core/request/readReply'
import { appendParams } from '@/core/util/urls'
import type { NewcomerEditor } from '@/page/profile/register/complete/NewcomerEditor'
import { directionGuess } from '@/page/profile/register/complete/newcomerInfo'

// What the server guesses of a newcomer. It counts only while he has not answered himself, and failures are nobody's
// business.

const ask = async ({ credentials }: NewcomerEditor, path: string, body: object) =>
  post(appendParams(AppConfig.online_url + path, credentials), { body })
    .then(parse_json)
    .catch(() => undefined)

const place = record({ province: text, city: text })

export async function guessRegion(editor: NewcomerEditor) {
  const { subMobile: mobile } = editor.route
  // A function, not a value, because it is asked again after the request, when editor.info may be
  // another record.
  const isKnown = () => Boolean(editor.info.province && editor.info.city)
  if (!mobile || isKnown()) return
  const { province, city } = place(await ask(editor, 'other/v5/mobile_loc', { mobile })) ?? {}
  if (!province || isKnown()) return
  // A province without a city is not entered as the region; it is noted as province_predict, which
  // infosOf keeps from the host.
  editor.updateInfo(city ? { province, city } : { province_predict: province })
}

export async function guessProfession(editor: NewcomerEditor) {
  const { profession2, company } = editor.info
  if (isStudent(profession2) || isProfessionValid(profession2) || !company) return
  const reply = await ask(editor, 'user/v5/predict_pf', { company, stage: 'reg' })
  // Spreading undefined gives an empty object, so neither a failure nor a bare result leaves any
  // key, and nothing is written.
  const pf_predict = omit({ ...reply } as Record<string, unknown>, ['result'])
  if (Object.keys(pf_predict).length > 0) editor.updateInfo({ pf_predict })
}

export async function guessDirection(editor: NewcomerEditor) {
  const { profession2, major2, position } = editor.info
  // A direction hangs on a valid profession and a position, and students are not asked for one
  // here.
  if (isStudent(profession2) || !isProfessionValid(profession2) || isMajorValid(major2) || !position) return
  const body = { position, pfs: getProfessionOrMajorIds(profession2) }
  const mj_predict = directionGuess(await ask(editor, 'user/v5/predict_mj', body))
  const { info } = editor
  // If either choice was replaced while the request ran, the guess belongs to an old profession
  // and is dropped.
  if (!mj_predict?.major || info.profession2 !== profession2 || info.major2 !== major2) return
  const isSure = mj_predict.select && hasMajorOrProfession(mj_predict.major)
  // An unsure guess is still noted in mj_predict, but major2 is emptied and the choice is left to
  // the newcomer.
  editor.updateInfo({ mj_predict, major2: isSure ? mj_predict.major : [] })
}
