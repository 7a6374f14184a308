import { isEqual, pickBy } from 'es-toolkit'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { isNewExp } from '@/core/member/experiences'
import { readUserV3, type UserV3 } from '@/core/member/UserV3'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { showDialog } from '@/core/message/showDialog'
import { err_to_msg } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import { InterceptTypeToInfoMap } from '@/page/profile/edit/badInput'
import { broadcastExpChange } from '@/page/profile/edit/editExperience'
import type { Experience } from '@/page/profile/edit/editor/Experience'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { eduExpUpdated } from '@/page/profile/edit/save/deleteExperience'
import { postUpdateBg, type UpdateReply, updateCodes } from '@/page/profile/edit/save/postUpdateBg'
import { showSaveFailure } from '@/page/profile/edit/save/saveFailure'

/** What the server has stored, and what it was before. */
export interface Saved {
  exp: Experience
  oldExp: Experience
  isNew: boolean
  res: UpdateReply
  /** The member's whole new record. */
  user: UserV3
  fromTop?: boolean
}

/** Answers true when the caller leads on by itself. A promise counts as that. */
export type AfterSave = (saved: { res: UpdateReply }) => unknown

export interface Course {
  /** Further fields of the request. */
  fieldsOf?: (editor: ExperienceEditor) => { set_current?: number; [field: string]: unknown }
  /** Tells others what the member has chosen, where only studies or only jobs do. */
  tellSaved?: (editor: ExperienceEditor, saved: Saved) => void
  tellTags?: (editor: ExperienceEditor) => void
  /** Leads on from the editor. */
  leadOn: (editor: ExperienceEditor, saved: Saved) => unknown
}

interface Save {
  fromTop?: boolean
  afterSave?: AfterSave
}

/** The fields that the member has changed or confirmed, by the server's names: it asks about none of them again. */
export function getSuspectPassList({ settings, state: { exp, oldExp }, confirmedTypes }: ExperienceEditor) {
  const changed = settings.judged.filter(type => {
    const field = InterceptTypeToInfoMap[type] as keyof Experience
    return (exp[field] || '') !== (oldExp[field] || '')
  })
  return [...changed, ...confirmedTypes]
}

/** Saves what stands in the form. Whatever comes of it, that stays as it is. */
export const saveEdited = (editor: ExperienceEditor, course: Course, save: Save = {}) =>
  editor.sending.run(async () => {
    const { kind, page, state, confirmedTypes } = editor
    const { oldExp } = state
    const exp: Experience = { ...state.exp, tags: editor.getSelectedTags() }
    const isNew = isNewExp(exp)
    const fields = { set_current: 0, ...course.fieldsOf?.(editor) }
    const again = (change: Save = {}) => void saveEdited(editor, course, change)

    let res: UpdateReply
    try {
      const request = postUpdateBg({
        t: updateCodes[kind][isNew ? 'add' : 'update'],
        infos: exp,
        fields: {
          uid: page.auth_info.u,
          pass_sus: editor.pass_sus,
          need_intercept: 1,
          need_check_list: toJson(editor.getNeedCheckList()),
          suspect_pass_list: toJson(getSuspectPassList(editor)),
          ...fields,
        },
        context: page,
        key: 'save',
        event_name: `profile_${kind === 'work' ? 'work' : 'edu'}_exp_save`,
      })
      res = await showProgressWithDefaultTips(request)
      // Without a record nothing was stored.
      if (!res.user) throw {}
    } catch (error) {
      editor.trackSave(err_to_msg(error), save.fromTop)
      return showSaveFailure(error, {
        kind,
        exp_id: exp.id,
        warnings: editor.warnings,
        onWarned: () => editor.warnings++,
        onConfirmed(type) {
          if (type) confirmedTypes.push(type)
          again({ afterSave: save.afterSave })
        },
      })
    }

    if (kind === 'education') editor.ping('edu_recommend_log_test', { flag: 4 })
    const isQuestion = Boolean(res.user.sus_msg)
    if (isQuestion) askForReview(editor, res.user.sus_msg ?? '', again)
    else take(editor, { exp, isNew, res }, fields.set_current)
    if (kind === 'education') eduExpUpdated.send({ fr: editor.route('fr') ?? '' })
    if (isQuestion) return editor.ping(`profile_edit_${kind === 'work' ? 'work' : 'edu'}_save_dialog`)

    const saved: Saved = {
      exp: { ...exp, id: editor.state.exp.id },
      oldExp,
      isNew,
      res,
      user: readUserV3(res.user) ?? {},
      fromTop: save.fromTop,
    }
    course.tellSaved?.(editor, saved)
    if (!isEqual([...(exp.tags ?? [])].sort(), [...(oldExp.tags ?? [])].sort())) course.tellTags?.(editor)
    if (!save.afterSave?.({ res })) await course.leadOn(editor, saved)
  })

/** The server has stored nothing yet: others would go on seeing the old text until the new one is reviewed. */
function askForReview(editor: ExperienceEditor, text: string, again: () => void) {
  const answer = (pass_sus: number) => () => {
    editor.pass_sus = pass_sus
    if (pass_sus) again()
  }
  const buttons = [
    { text: '取消', onPress: answer(0) },
    { text: '确定', onPress: answer(1) },
  ]
  showDialog('', text, buttons, true)
}

/** From now on the form edits what is stored, but for what the member has written since. */
function take(
  editor: ExperienceEditor,
  { exp, isNew, res }: Pick<Saved, 'exp' | 'isNew' | 'res'>,
  set_current: number,
) {
  const { list } = editor.settings
  const user = readUserV3(res.user)
  const id = isNew ? res.update_id : exp.id
  const found = (user?.[list] as Experience[] | undefined)?.find(item => isSameId(item.id, id))
  if (!found) editor.ping('exp_diff_difference', { resData: toJson(user?.[list]?.[0]), nowExpData: toJson(exp) })
  const stored: Experience = { ...exp, ...found, id }
  const written = pickBy(editor.state.exp, (value, field) => field !== 'tags' && value !== exp[field])
  editor.change({ oldExp: stored, exp: { ...stored, ...written, id } })

  KeltoNative.updateMyInfo?.(res.user as never, true)
  broadcastExpChange({ id, isWork: editor.kind === 'work', isNew, set_current: Boolean(set_current) })
}
