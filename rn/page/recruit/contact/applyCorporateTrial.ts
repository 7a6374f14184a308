import { toast } from '@/core/message/toast'
import { readAs, record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

/** Applies for a trial of the edition for companies. Answers whether the server has taken it; only that is told. */
export async function applyCorporateTrial() {
  try {
    const reply = await workbenchGet('jobs/submissionCorpApply', { fr: 'only_uid' }, { outlivesPage: true })
    const { apply_id = 0 } = readAs(record({ apply_id: number }))(reply)
    if (apply_id > 0) toast('已申请成功，销售顾问会尽快与您联系，请保持手机畅通')
    return apply_id > 0
  } catch {
    return false
  }
}
