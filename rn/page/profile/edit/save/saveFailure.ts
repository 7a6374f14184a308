import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { openOnlineServicePage } from '@/core/navigation/openers/openOnlineServicePage'
import { readAs, record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { err_to_msg } from '@/core/request/RequestError'
import type { ExpKind } from '@/page/person/postUpdateBg'
import { showBadInputInterceptDialog } from '@/page/profile/edit/badInput'

/** What a refused save says, beside its text for the member. */
const refusal = readAs(
  record({
    msg: text,
    error_msg: text,
    err_code: number,
    /** How bad a value is, and which one. */
    level: number,
    field_type: text,
    /** 1 when the text needs an answer. */
    confirm: number,
    dialog: record({ title: text, tip: text, confirm_text: text, cancel_text: text }),
  }),
)

const sensitive = 30033

interface Answers {
  kind: ExpKind
  exp_id?: number | string
  /** The member means the value of this field: save again. */
  onConfirmed: (field_type?: string) => void
  /** How many sensitive texts the page was warned of before this one. */
  warnings: number
  onWarned: () => void
}

/** Tells the member why nothing was saved, and asks where the answer can change that. */
export function showSaveFailure(error: unknown, { kind, exp_id, onConfirmed, warnings, onWarned }: Answers) {
  const { msg: said, error_msg = '', err_code, level, field_type, confirm, dialog } = refusal(error)
  const msg = err_to_msg(said || error_msg, '')
  if (level) {
    const pingParams = { from: kind === 'work' ? 'EditWorkExpHOC' : 'EditEduExpHOC', exp_id }
    return showBadInputInterceptDialog({
      e: { level },
      text: error_msg || msg,
      pingParams,
      onSure: () => onConfirmed(field_type),
    })
  }
  if (err_code === sensitive) {
    onWarned()
    if (warnings === 0) return showDialog('', msg, [{ text: '确定' }])
    return showDialog('', `${msg} , 如需帮助或反馈，请联系在线客服`, [
      { text: '取消' },
      { text: '联系在线客服', onPress: openOnlineServicePage },
    ])
  }
  if (confirm === 1) return showDialog(kind === 'work' ? '提示' : '', msg, [{ text: '我知道了' }])
  const { title, tip, confirm_text, cancel_text } = dialog ?? {}
  if (kind === 'work' && (title || tip || confirm_text || cancel_text)) {
    const buttons = [{ text: confirm_text || '我知道了' }]
    if (cancel_text) buttons.push({ text: cancel_text })
    return showDialog(title || '提示', tip ?? '', buttons)
  }
  toast(msg || (kind === 'work' ? '保存工作经历失败' : '保存教育经历失败'))
}
