import { AppConfig } from '@/core/config/AppConfig'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { forRun } from '@/core/storage/runMemory'
import { leadClaimed } from '@/page/network/sale/leadNews'

const claimReply = record({ ret: number, error_msg: text })
export interface ClaimReply extends Shaped<typeof claimReply> {}

interface Claim {
  uid2: number | string
  /** As it stands: who is claimed is released. */
  is_follow: boolean
  channel: string
}

/** Leads that wait for an answer: several buttons and pages claim the same one. */
const underWay = forRun(() => new Set<string>())

/**
 * Asks the server. Answers nothing where it refuses, or cannot be asked: the reason is a toast. Nor does it while the same
 * lead is still being asked for.
 */
export async function claimLead({ uid2, is_follow, channel }: Claim): Promise<ClaimReply> {
  const leads = underWay()
  const key = String(uid2)
  if (leads.has(key)) return {}
  leads.add(key)
  const path = `${AppConfig.node}sdk/member/${is_follow ? 'member_sale_unfollow' : 'member_sale_follow'}`
  try {
    const reply = claimReply(await kt_get(path, { uid2, channel }, { outlivesPage: true })) ?? {}
    if (reply.ret !== 1) toast(reply.error_msg || '操作失败')
    return reply
  } catch (error) {
    toast_error_handler(error)
    return {}
  } finally {
    leads.delete(key)
  }
}

export const tellClaimed = ({ uid2, is_follow }: Claim) => leadClaimed.send({ is_follow: !is_follow, uid2 })
export const toastClaimed = ({ is_follow }: Claim) => toast(is_follow ? '释放成功' : '领取成功')
