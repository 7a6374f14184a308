import { Dimensions } from 'react-native'
import { type DialogButton, showDialog } from '@/core/message/showDialog'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { submitHuntState } from '@/page/job/hunting/submitHuntState'
import type { JobPing } from '@/page/job/jobPing'

type Context = Pick<PageContextValue, 'react_id'>

interface PageDialog {
  show: (title: string, message: string, buttons: DialogButton[], options: { onHide: () => void }) => void
}

interface Asking {
  context: Context
  /** Of the calling page. Not needed in the job tab, where the host's stands in its place. */
  dialog?: PageDialog
  /** The member only watches. */
  onConfirm?: () => void
  /** The member is open for more. */
  onCancel?: () => void
  onClose?: () => void
  ping: JobPing
  inJobTab?: boolean
}

/** After a talk was accepted: whether others may call, too. */
export function showJobPreferenceDialog(asking: Asking) {
  const { context, dialog, onConfirm, onCancel, onClose, ping, inJobTab } = asking
  const open = Dimensions.get('window').width < 340 ? '关注更多机会' : '可以聊聊更多机会'
  const choice = (hunt_state: number, name: string, callback?: () => void) => () =>
    void submitHuntState({ context, hunt_state, name, toast: `已修改求职意向为「${name}」`, callback, ping })
  const question = [
    '你还可以聊聊其他适合你的机会吗？',
    `选择「${open}」，允许更多招聘方电话联系你`,
    [
      { text: '仅关注行情', onPress: choice(3, '仅关注行情', onConfirm) },
      { text: open, onPress: choice(1, '可以聊聊机会', onCancel) },
    ] as DialogButton[],
  ] as const
  if (inJobTab) return showDialog(...question)
  const onHide = () => {
    ping('jobs_accept_talk_finish_dialog_close')
    onClose?.()
  }
  dialog?.show(...question, { onHide })
}

/** Offers the page on which the member says how open the search is. */
export function showSetHuntsStateDialog({ context, ping }: Pick<Asking, 'context' | 'ping'>) {
  const update = () => {
    ping('jobs_job_tab_set_hunt_dialog_confirm')
    openSchema(context, screenRoute('JobHuntingStatus', { fr: 'afterAcceptTalk', closeAfterSubmit: 1 }))
  }
  showDialog('愿意了解更多机会吗', '更新你的最新求职状态，获得更多机遇推荐', [
    { text: '取消', onPress: () => ping('jobs_job_tab_set_hunt_dialog_cancel') },
    { text: '去更新', onPress: update },
  ])
}
