import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { readAs, record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

/** Applies for a trial of the edition for companies. Answers whether the server has taken it. */
export async function applyCorporateTrial() {
  try {
    const reply = await workbenchGet('jobs/submissionCorpApply', { fr: 'only_uid' }, { outlivesPage: true })
    const { apply_id = 0 } = readAs(record({ apply_id: number }))(reply)
    toast(apply_id > 0 ? '已申请成功，销售顾问会尽快与您联系，请保持手机畅通' : '申请失败，请稍后重试')
    return apply_id > 0
  } catch (error) {
    toast_error_handler(error, '申请失败，请稍后重试')
    return false
  }
}
