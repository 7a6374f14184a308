import { isEqual } from 'es-toolkit'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { isNewExp } from '@/core/member/experiences'
import { readUserV3, type UserV3 } from '@/core/member/UserV3'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { showDialog } from '@/core/message/showDialog'
import { leavingPages } from '@/core/navigation/goBack'
import { err_to_msg, isRefused } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import { broadcastExpChange } from '@/page/person/editExperience'
import { postUpdateBg, type UpdateReply, updateCodes } from '@/page/person/postUpdateBg'
import { tellTagsSaved } from '@/page/person/tag/tagAnswers'
import { InterceptTypeToInfoMap } from '@/page/profile/edit/badInput'
import type { Experience } from '@/page/profile/edit/editor/Experience'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { findLost, keepLost } from '@/page/profile/edit/editor/findLost'
import { eduExpUpdated } from '@/page/profile/edit/save/deleteExperience'
import { showSaveFailure } from '@/page/profile/edit/save/saveFailure'

/** What the server has stored, and what it was before. */
export interface Saved {
  exp: Experience
  oldExp: Experience
  isNew: boolean
  res: UpdateReply
  /** The member's whole new record. */
  user: UserV3
  /** Not so once the member was asked something. */
  fromTop?: boolean
}

/** Answers true when the caller leads on by itself. A promise counts as that. */
export type AfterSave = (saved: { res: UpdateReply }) => unknown

export interface Course {
  /** Further fields of the request. */
  fieldsOf?: (editor: ExperienceEditor) => { set_current?: number; [field: string]: unknown }
  /** Tells others what the member has chosen, where only studies or only jobs do. */
  tellSaved?: (editor: ExperienceEditor, saved: Saved) => void
  /** What is saved beside the experience, before anything leads on. It rejects when the server refuses that. */
  saveBeside?: (editor: ExperienceEditor, saved: Saved) => Promise<void>
  /** Leads on from the editor. */
  leadOn: (editor: ExperienceEditor, saved: Saved) => unknown
}

interface Save {
  fromTop?: boolean
  afterSave?: AfterSave
}

/** The fields that the member has changed or confirmed, by the server's names: it asks about none of them again. */
export function getSuspectPassList({ settings, state: { exp, oldExp }, save_suspect_pass_list }: ExperienceEditor) {
  const changed = settings.judged.filter(type => {
    const field = InterceptTypeToInfoMap[type] as keyof Experience
    return (exp[field] || '') !== (oldExp[field] || '')
  })
  return [...changed, ...save_suspect_pass_list]
}

const post = (editor: ExperienceEditor, exp: Experience, fields: object) => {
  const { kind, page, settings } = editor
  const request = postUpdateBg({
    t: updateCodes[kind][isNewExp(exp) ? 'add' : 'update'],
    infos: exp,
    fields: {
      uid: page.auth_info.u,
      pass_sus: editor.pass_sus,
      no_feed: 1,
      need_intercept: 1,
      need_check_list: toJson(editor.getNeedCheckList()),
      suspect_pass_list: toJson(getSuspectPassList(editor)),
      ...fields,
    },
    context: page,
    key: 'save',
    event_name: `profile_${settings.short}_exp_save`,
  })
  return showProgressWithDefaultTips(request)
}

/** Saves what stands in the form. Whatever comes of it, that stays as it is. */
export const saveEdited = (editor: ExperienceEditor, course: Course, save: Save = {}) =>
  editor.sending.run(async () => {
    const { oldExp, ...state } = editor.state
    const exp: Experience = { ...state.exp, tags: editor.getSelectedTags() }
    const fields = { set_current: 0, ...course.fieldsOf?.(editor) }
    let res: UpdateReply
    try {
      const id = await findLost(editor)
      res = await post(editor, id ? { ...exp, id } : exp, fields)
      // Without a record nothing was stored.
      if (!res.user) throw {}
      if (id) res.update_id = Number(id)
    } catch (error) {
      if (isNewExp(exp) && !isRefused(error)) keepLost(editor, exp)
      editor.trackSave(err_to_msg(error), save.fromTop, { stack: Object(error).stack })
      return explain(editor, error, () => void saveEdited(editor, course, { afterSave: save.afterSave }))
    }

    if (editor.kind === 'education') editor.ping('edu_recommend_log_test', { flag: 4 })
    const question = res.user.sus_msg
    if (question) {
      askForReview(editor, question, () => void saveEdited(editor, course, { afterSave: save.afterSave }))
      tellStudies(editor)
      return editor.ping(`profile_edit_${editor.settings.short}_save_dialog`)
    }

    take(editor, exp, res)
    if (!isEqual(new Set(exp.tags), new Set(oldExp.tags))) {
      tellTagsSaved(exp.tags ?? [], { source: editor.settings.source, tags: oldExp.tags })
    }
    const saved: Saved = {
      exp: { ...exp, id: editor.state.exp.id },
      oldExp,
      isNew: isNewExp(exp),
      res,
      user: readUserV3(res.user) ?? {},
      fromTop: save.fromTop,
    }
    course.tellSaved?.(editor, saved)
    tellStudies(editor)
    await course.saveBeside?.(editor, saved)
    const leading = save.afterSave?.({ res })
    // Until it has led on, a second tap would save again.
    if (leading) await leading
    else await course.leadOn(editor, saved)
  })

/** Says why nothing was saved. A suspect value can be confirmed. */
const explain = (editor: ExperienceEditor, error: unknown, again: () => void) =>
  showSaveFailure(error, {
    kind: editor.kind,
    exp_id: editor.state.exp.id,
    warnings: editor.showSensitiveWarningCount,
    onWarned: () => editor.showSensitiveWarningCount++,
    onConfirmed(type) {
      if (type) editor.save_suspect_pass_list.push(type)
      again()
    },
  })

function tellStudies({ kind, route }: ExperienceEditor) {
  if (kind === 'education') eduExpUpdated.send({ fr: route.fr ?? '' })
}

/** The server has stored nothing yet: others would go on seeing the old text until the new one is reviewed. */
function askForReview(editor: ExperienceEditor, text: string, again: () => void) {
  // Who has given it up is not asked.
  if (leavingPages().has(editor.page.react_id)) return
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

/** From now on the form edits what is stored. */
function take(editor: ExperienceEditor, exp: Experience, res: UpdateReply) {
  editor.lost = undefined
  const isNew = isNewExp(exp)
  const { list } = editor.settings
  const user = readUserV3(res.user)
  const id = isNew ? res.update_id : exp.id
  const found = (user?.[list] as Experience[] | undefined)?.find(item => isSameId(item.id, id))
  if (!found) editor.ping('exp_diff_difference', { resData: toJson(user?.[list]?.[0]), nowExpData: toJson(exp) })
  // Of studies the server keeps the newer field alone.
  const direction = found && editor.kind === 'education' && { major: found.major2 ?? [] }
  const stored: Experience = { ...exp, ...found, ...direction, id }
  editor.change({ oldExp: stored, exp: stored })

  KeltoNative.updateMyInfo?.(res.user as never, true)
  broadcastExpChange({ id, isWork: editor.kind === 'work', isNew })
}
