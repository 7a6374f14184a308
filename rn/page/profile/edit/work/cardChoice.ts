import { showDialog } from '@/core/message/showDialog'
import { isBasicInfoCompleted } from '@/page/person/profileStatus'
import { checkIfResetCardJudge } from '@/page/profile/edit/check/cardQuestions'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'

/** Whether the job may be saved as it is. If it could cost the card its verification, the member chooses first. */
export function askAboutCard(editor: ExperienceEditor, save: () => void) {
  const answer = (setCurrent?: boolean) => () => {
    editor.change({ resetJudgeConfirm: true, setCurrent })
    save()
  }
  const resetJudgeConfirm = Boolean(editor.state.resetJudgeConfirm)
  return checkIfResetCardJudge({
    props: editor.state,
    resetJudgeConfirm,
    popResetJudgeConfirm: (text, okText = '保存', cancelText = '取消') =>
      showDialog('提示', text, [{ text: cancelText }, { text: okText, onPress: answer() }]),
    popCurrentResetJudgeConfirm: (text, okText = '设定名片', cancelText = '不设定') =>
      showDialog('提示', text, [
        { text: cancelText, onPress: answer() },
        { text: okText, onPress: answer(true) },
      ]),
    ping: editor.ping,
  })
}

/** Who has no card yet gets one with the first job. */
function isAutoBindExpToCardByNoCard({ state: { exp, myInfo }, isSet, isInFullScreenGuideFlow }: ExperienceEditor) {
  if (isSet('newRegFormStyle') || isInFullScreenGuideFlow || isBasicInfoCompleted(myInfo.status)) return false
  return !myInfo.work_exp?.length && !myInfo.education?.length && Boolean(exp.end_date)
}

export function cardFields(editor: ExperienceEditor) {
  const { setCurrent, sendFeed } = editor.state
  return {
    set_current: Number(Boolean(setCurrent) || isAutoBindExpToCardByNoCard(editor)),
    no_feed: Number(!sendFeed),
  }
}
