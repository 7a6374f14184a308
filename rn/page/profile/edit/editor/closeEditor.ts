import { KeltoNative } from '@/core/host/KeltoNative'
import { goBack, leavingPages } from '@/core/navigation/goBack'
import { openAuthGuide } from '@/core/navigation/openers/openAuthGuide'
import { openGuideCompleteUserInfo } from '@/core/navigation/openers/openGuideCompleteUserInfo'
import { finishCurrentStep } from '@/core/share/workflow'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'

interface Closing {
  /** Nothing was saved: the save button has no record. */
  isSilent?: boolean
  fromTop?: boolean
  /** The page just closes. Else the host hands a result to whoever opened it. */
  closesSelf?: boolean
  /** Where a guide goes on. */
  jumpData?: unknown
}

/** Ends the editor, once. */
export function closeEditor(editor: ExperienceEditor, { isSilent, fromTop, closesSelf, jumpData }: Closing = {}) {
  if (editor.hasClose) return
  editor.hasClose = true
  const { react_id } = editor.page
  if (!isSilent) editor.trackSave('ok', fromTop)
  const callback = editor.route.callback
  // Web pages read the record itself, not its text.
  if (callback) KeltoNative.send_broadcast?.('Notification_WebViewCallback', { callback })

  if (editor.kind === 'education' && editor.isInGuideFlow) {
    leavingPages().add(react_id)
    finishCurrentStep(react_id, jumpData ? { jumpData } : {})
  } else if (leadOn(editor) || closesSelf || !KeltoNative.finishWithResult) goBack(react_id)
  else {
    leavingPages().add(react_id)
    KeltoNative.finishWithResult(react_id, '{}' as never, 1)
  }
}

/** Opens what follows a job in the guide from which it was edited. */
function leadOn({ kind, page, route, state: { myInfo } }: ExperienceEditor) {
  if (kind !== 'work') return false
  const from = route.from
  if (from === 'my_tab_auth_guide') openAuthGuide(page.auth_info.u, from, from)
  else if (route.type === 'completeUserInfoFlow') {
    const fromChain = `${route.fromChain || from || ''},editWorkExpHOC`
    openGuideCompleteUserInfo({ myInfo, pageName: 'work_exp', from: 'editWorkExpHOC', fromChain })
  } else return false
  return true
}
