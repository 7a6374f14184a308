import { choice } from '@/core/member/professionPath'
import { tagNames } from '@/core/member/WorkExp'
import { record } from '@/core/record/record'
import { flag, id, listOf, text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { inIndustry, isGuessed } from '@/page/profile/edit/work/workGuesses'

const answer = record({
  source: text,
  react_id: id,
  tags: tagNames,
  /** The chosen path, from the top down. */
  profession_id: choice,
  major_id: choice,
  subMajors: listOf(record({ tag_name: text, mj_code: text })),
  hasSubMajor: flag,
  position_type: record({ code: text, name: text }, 'code', 'name'),
})

type Answer = NonNullable<ReturnType<typeof answer>>

/** Many editors may be open: each hears only what it has asked for. */
const asked =
  (take: (editor: ExperienceEditor, answer: Answer) => void) => (editor: ExperienceEditor, sent: unknown) => {
    const read = answer(sent)
    if (read?.source === editor.settings.source) take(editor, read)
  }

/** What the pages say that answer for a field of a job. */
export const workAnswers = {
  tag_select_result: asked((editor, { react_id, tags = [] }) => {
    if (isSameId(react_id, editor.page.react_id)) editor.updateTags(tags.map(name => ({ name, checked: true })))
  }),
  'profession/v2': asked((editor, { profession_id: path = [] }) => {
    const wasGuessed = isGuessed(editor)
    editor.updateInfo(inIndustry(path), true)
    const [first, second] = path[0] ?? []
    if (!wasGuessed) return
    editor.ping('profile_work_exp_prefession_predict_result', {
      ping_type: 'reject',
      profession_lv1_code: first?.code,
      profession_lv1_name: first?.name,
      profession_lv2_code: second?.code,
      profession_lv2_name: second?.name,
    })
  }),
  'major/v2': asked((editor, { major_id: path = [], hasSubMajor }) => {
    const [direction, finer] = path[0] ?? []
    const major = direction ? [[direction]] : []
    const subMajors = finer ? [{ tag_name: finer.name, mj_code: finer.code }] : []
    editor.updateInfo({ major, major2: major, subMajors, hasSubMajor }, true)
  }),
  subMajor: asked((editor, { subMajors = [] }) => editor.updateInfo({ subMajors }, true)),
  /** The chooser names nobody. */
  broadcast_position_type(editor: ExperienceEditor, sent: unknown) {
    const { code, name } = answer(sent)?.position_type ?? {}
    if (code && name) editor.updateInfo({ lv3_code: code, lv3_name: name })
  },
}
