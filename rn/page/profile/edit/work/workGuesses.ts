/*
 * Asks the server for the industry of a company and the category of a position, and writes the
 * answers into the editor's job. Each request remembers its fields before waiting and drops the
 * answer if they differ afterwards. The last guessed path is kept per editor in a WeakMap, which
 * lets isGuessed tell a guess from a choice without keeping the editor alive.
 */
import type { Entry } from '@/core/member/professionPath'
import { positionTypeChosen } from '@/page/job/choose/positionTypeChosen'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { getPositionLv3Api, getProfessionApi } from '@/page/profile/edit/guesses'

// What the server makes of a company or a position. Its answer may come late: what the member chose meanwhile stays.

/** The industry that was guessed last, and not chosen. */
const guessed = new WeakMap<ExperienceEditor, Entry[][]>()

export const isGuessed = (editor: ExperienceEditor) => {
  const { profession } = editor.state.exp
  // Compared by reference, so an equal path that the member picked is no guess. The check for
  // undefined keeps a job without industry from matching an editor without a guess.
  return profession !== undefined && profession === guessed.get(editor)
}

/** A new industry leaves no direction within the old one. */
export const inIndustry = (path: Entry[][]) => ({
  profession: path,
  profession2: path,
  major: [],
  major2: [],
  subMajors: [],
})

export async function guessIndustry(editor: ExperienceEditor) {
  const { company = '', cid, profession } = editor.state.exp
  const guess = await getProfessionApi(editor.page, company, cid).catch(() => undefined)
  const { pf_lv1_code, pf_lv1_name, pf_lv2_code, pf_lv2_name } = guess ?? {}
  if (guess) {
    editor.ping('profile_work_exp_prefession_predict_result', {
      profession_lv1_code: pf_lv1_code,
      profession_lv1_name: pf_lv1_name,
      profession_lv2_code: pf_lv2_code,
      profession_lv2_name: pf_lv2_name,
      cid,
      company,
    })
  }
  const { exp } = editor.state
  if (exp.company !== company || exp.profession !== profession) return
  // All four parts are needed. An incomplete or failed guess goes to the other branch, which
  // clears an earlier guess but leaves a choice alone.
  if (pf_lv1_code && pf_lv1_name && pf_lv2_code && pf_lv2_name) {
    const path = [
      [
        { code: pf_lv1_code, level: 1, name: pf_lv1_name },
        { code: pf_lv2_code, level: 2, name: pf_lv2_name },
      ],
    ]
    guessed.set(editor, path)
    editor.updateInfo(inIndustry(path), true)
  } else if (isGuessed(editor)) editor.updateInfo({ profession: [], profession2: [] }, true)
}

export async function guessCategory(editor: ExperienceEditor) {
  const { position = '', lv3_code } = editor.state.exp
  const guess = await getPositionLv3Api(editor.page, position).catch(() => undefined)
  const { exp } = editor.state
  if (!guess || exp.position !== position || exp.lv3_code !== lv3_code) return
  // An answer without level3 empties the category, whereas a failed request has returned above and
  // keeps it.
  editor.updateInfo({ lv3_code: guess.level3?.code ?? '', lv3_name: guess.level3?.name ?? '' })
  positionTypeChosen.send({})
}
