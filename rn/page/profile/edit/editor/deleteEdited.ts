/*
 * Deletes the edited experience once the member has confirmed it in a dialog, then closes the
 * editor. Both ways of asking end in remove; they differ in their wording and in the records that
 * only askToDeleteV1 sends. remove runs inside editor.sending, the same object the editor looks at
 * to refuse form changes while something is being sent.
 */
import { toJson } from '@/core/host/Json'
import { showDialog } from '@/core/message/showDialog'
import { tellTagsSaved } from '@/page/person/tag/tagAnswers'
import { closeEditor } from '@/page/profile/edit/editor/closeEditor'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { getSuspectPassList } from '@/page/profile/edit/editor/saveEdited'
import { deleteExperience } from '@/page/profile/edit/save/deleteExperience'

const remove = (editor: ExperienceEditor) =>
  editor.sending.run(async () => {
    // state is a getter on the store, so this takes one snapshot before the wait.
    const { kind, page, settings, state } = editor
    const isGone = await deleteExperience({
      kind,
      exp: { ...state.exp, tags: state.tags.map(({ name }) => name) },
      context: page,
      pingExtra:
        kind === 'work'
          ? {
              suspect_pass_list: toJson(getSuspectPassList(editor)),
              need_check_list: toJson(editor.getNeedCheckList()),
            }
          : undefined,
      // Only the checked tags go here, while exp above carries the names of all.
      tellTags: () => tellTagsSaved([], { source: settings.source, tags: editor.getSelectedTags() }),
    })
    // If isGone is false the editor stays open. isSilent keeps closeEditor from recording a
    // successful save.
    if (isGone) closeEditor(editor, { isSilent: true })
  })

/** Asks, and deletes the experience. */
export const askToDelete = (editor: ExperienceEditor) =>
  showDialog('确认要删除吗？', '删除后将无法恢复', [
    { text: '忽略' },
    { text: '删除', onPress: () => void remove(editor) },
  ])

/** The same, and says what would be lost with it. */
export function askToDeleteV1(editor: ExperienceEditor) {
  // For a job, 'all.show' ends up as edit_work_exp.cancel_confirm_popup.all.show.
  const track = (event: string) => editor.track(`cancel_confirm_popup.${event}`)
  const confirm = () => {
    track('confirm.click')
    void remove(editor)
  }
  track('all.show')
  const [title, text] = question[editor.kind](editor)
  const buttons = [
    { text: '取消', onPress: () => track('cancel.click') },
    { text: '删除', onPress: confirm },
  ]
  showDialog(title, text, buttons, true)
}

const question = {
  // Exactly one job brings the stronger warning; with work_exp missing the length is undefined and
  // the ordinary question is asked.
  work: ({ state: { exp, myInfo } }: ExperienceEditor) =>
    myInfo.work_exp?.length === 1
      ? [
          '确认删除唯一一段工作经历吗？',
          '删除后，因缺少您的职业信息，会严重影响您在社区、人脉、求职模块获得的内容及机会推荐',
        ]
      : [`确认删除${exp.company ?? ''}这段经历吗？`, '删除后，相关公司和行业的资讯推荐、人脉推荐均会大量减少'],
  education: () => ['', '确认删除本段经历吗？'],
} satisfies Record<string, (editor: ExperienceEditor) => [string, string]>
