/*
 * Maps the messages of chooser pages, by their action name, to changes of the job in the editor.
 * The handlers spelled out here write through updateInfo, and an industry that replaces a guess is
 * also reported as a rejection.
 */
import { getProfessionOrMajorIds } from '@/core/member/professionPath'
import { asked, readAnswer, tagsAnswered } from '@/page/profile/edit/editor/answers'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { inIndustry, isGuessed } from '@/page/profile/edit/work/workGuesses'

/** What the pages say that answer for a field of a job. */
export const workAnswers = {
  tag_select_result: tagsAnswered,
  'profession/v2': asked((editor, { profession_id: path = [] }) => {
    // Read before the update: isGuessed compares the profession in the state with the guess by
    // reference, and the update puts another array there.
    const wasGuessed = isGuessed(editor)
    const isSame = getProfessionOrMajorIds(path) === getProfessionOrMajorIds(editor.state.exp.profession)
    // Who confirms the industry keeps the direction within it.
    editor.updateInfo(isSame ? { profession: path, profession2: path } : inIndustry(path), true)
    const [first, second] = path[0] ?? []
    if (!wasGuessed || isSame) return
    editor.ping('profile_work_exp_prefession_predict_result', {
      ping_type: 'reject',
      profession_lv1_code: first?.code,
      profession_lv1_name: first?.name,
      profession_lv2_code: second?.code,
      profession_lv2_name: second?.name,
    })
  }),
  'major/v2': asked((editor, { major_id: path = [], hasSubMajor }) => {
    // Only the first path counts: [[A, B]] gives major A and sub-major B, [[A]] empties the
    // sub-majors, and an empty path clears both.
    const [direction, finer] = path[0] ?? []
    const major = direction ? [[direction]] : []
    const subMajors = finer ? [{ tag_name: finer.name, mj_code: finer.code }] : []
    editor.updateInfo({ major, major2: major, subMajors, hasSubMajor }, true)
  }),
  subMajor: asked((editor, { subMajors = [] }) => editor.updateInfo({ subMajors }, true)),
  /** The chooser names nobody. */
  broadcast_position_type(editor: ExperienceEditor, sent: unknown) {
    // An answer that lacks the code or the name leaves the category as it was.
    const { code, name } = readAnswer(sent)?.position_type ?? {}
    if (code && name) editor.updateInfo({ lv3_code: code, lv3_name: name })
  },
}
