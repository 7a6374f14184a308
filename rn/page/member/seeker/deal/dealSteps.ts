import { broadcastOf } from '@/core/events/broadcastOf'
import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { readAs, record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { forRun } from '@/core/storage/runMemory'
import { isOutdated, noteChanged } from '@/page/member/seeker/deal/changedDeals'
import type { DealFields } from '@/page/member/seeker/deal/dealRequests'

interface Step {
  path: string
  /** It only asks. */
  changesNothing?: boolean
  progress: string
  /** The toast of a success. */
  done?: string
  /** That of a refusal without a reason. */
  refused?: string
}

const steps = {
  refund: {
    path: 'job_push_deal_apply_refund',
    progress: '退款申请中',
    done: '申请成功',
    refused: '退款失败',
  },
  checkChange: { path: 'job_push_deal_pre_change_u2', changesNothing: true, progress: '操作中' },
  change: { path: 'job_push_deal_change_u2', progress: '操作中', done: '已提交审核' },
  restart: { path: 'restart_job_push_deal', progress: '开始中', done: '开始成功' },
  suspend: { path: 'suspend_job_push_order', progress: '暂停中', done: '暂停成功' },
  complete: { path: 'job_push_deal_success', progress: '服务完成中', done: '服务完成' },
  continue: { path: 'low_match_check_push', progress: '开始中', done: '操作成功' },
} satisfies Record<string, Step>

export type DealStep = keyof typeof steps

/** An order stands otherwise than before: whoever lists orders asks anew. */
export const dealsChanged = broadcastOf<object>({ action: 'job_push_deal_changed' })

export const refreshDeals = () => dealsChanged.send({})

/** Orders that wait for an answer: a second tap must not refund twice. */
const underWay = forRun(() => new Set<string>())

const answer = record({ ret: number, err_msg: text })

interface Order extends DealFields {
  deal_id: number | string
  refund_reason?: string
  reason_pic_fids?: string
  change_u2_reason?: string
  change_u2_reason_pic_fids?: string
}

/** Takes a step with an order. Answers whether the server agreed; if not, the member has been told why. */
export async function takeDealStep(step: DealStep, order: Order) {
  const { path, changesNothing, progress, done, refused = '操作失败' }: Step = steps[step]
  const key = String(order.deal_id)
  if (underWay().has(key)) return false
  if (isOutdated(key)) {
    refreshDeals()
    return false
  }
  underWay().add(key)
  try {
    const asked = kel_get(`/member/job_push_deal/${path}`, order, undefined, { outlivesPage: true })
    const { ret = 0, err_msg } = readAs(answer)(await loading(progress, asked))
    if (ret < 0) {
      toast(err_msg || refused)
      return false
    }
    if (!changesNothing) noteChanged(key)
    if (done) toast(done)
    return true
  } catch (error) {
    toast_error_handler(error)
    // The answer may have been lost on its way back.
    if (!changesNothing) refreshDeals()
    return false
  } finally {
    underWay().delete(key)
  }
}
