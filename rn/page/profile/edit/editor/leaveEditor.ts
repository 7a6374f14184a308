import { isEqual } from 'es-toolkit'
import { isNewExp } from '@/core/member/experiences'
import { goBack, leavingPages } from '@/core/navigation/goBack'
import { openEduRecommend } from '@/core/navigation/openers/openEduRecommend'
import { openExpFriendsTags } from '@/core/navigation/openers/openExpFriendsTags'
import { toDate } from '@/core/util/months'
import type { TagOption } from '@/page/profile/edit/check/changeSets'
import { closeEditor } from '@/page/profile/edit/editor/closeEditor'
import type { EditedState, ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'

/** Nothing, however a record says it. 0 is a degree. */
const orNothing = (value: unknown) => (value === '' || value === null || isEqual(value, []) ? undefined : value)

const isSameSet = (tags: readonly TagOption[], names: readonly string[] = []) => {
  const chosen = tags.flatMap(({ name, checked }) => (checked ? name : []))
  return isEqual(new Set(chosen), new Set(names))
}

/** Whether leaving would lose what the member has written or chosen. */
export function isModified({ settings }: ExperienceEditor, { exp, oldExp, tags }: EditedState) {
  const isSame = (field: (typeof settings.kept)[number]) => {
    if (field === 'end_date' && isNewExp(exp) && exp.end_date === toDate && !oldExp.end_date) return true
    return isEqual(orNothing(exp[field]), orNothing(oldExp[field]))
  }
  return !settings.kept.every(isSame) || (settings.keepsTags && !isSameSet(tags, oldExp.tags))
}

/** Leaves without a question. In a guide the people whom the member may know come next. */
export async function leaveUnasked(editor: ExperienceEditor, isChanged: boolean) {
  const { kind, settings, page, isSet, route, isInGuideFlow, state } = editor
  const { react_id, auth_info, req } = page
  // The page is drawn until the next one is there, and can be left again.
  if (leavingPages().has(react_id)) return
  leavingPages().add(react_id)
  editor.ping(`profile_edit_${settings.short}_exp_close_btn_click`, {
    result: isChanged ? 'modified' : 'notModified',
  })
  const isGuided = isInGuideFlow && isSet('hasJumpData')
  try {
    if (kind === 'work') {
      if (!isGuided || route.from === 'job_list') return goBack(react_id)
      await openEduRecommend(isInGuideFlow, state.oldExp, auth_info, req)
    } else {
      const isFromJob = route.type === 'completeUserInfoFlow' && route.fromPage === 'EditWorkExp'
      if (!isGuided && !isFromJob) return goBack(react_id)
      await openExpFriendsTags(isInGuideFlow, state.myInfo.work_exp?.[0], auth_info, req)
    }
  } catch {
    // There is nobody to show.
  }
  closeEditor(editor, { isSilent: kind === 'education', closesSelf: true })
}
