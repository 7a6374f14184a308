import { choice } from '@/core/member/professionPath'
import { tagNames } from '@/core/member/WorkExp'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { getTagsAfterNativeSelect } from '@/page/profile/edit/tag/getTagsAfterNativeSelect'

/** What the pages say that answer for a field. */
export const readAnswer = record({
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

interface Answer extends Shaped<typeof readAnswer> {}

/** Many editors may be open: each hears only what it has asked for. */
export const asked =
  (take: (editor: ExperienceEditor, answer: Answer) => void) => (editor: ExperienceEditor, sent: unknown) => {
    const read = readAnswer(sent)
    if (read?.source === editor.settings.source) take(editor, read)
  }

export const tagsAnswered = asked((editor, { react_id, tags = [] }) => {
  if (!isSameId(react_id, editor.page.react_id)) return
  editor.updateTags(getTagsAfterNativeSelect(tags, editor.state.tags))
})
