import { AppConfig } from '@/core/config/AppConfig'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { leadClaimed } from '@/page/network/sale/leadNews'

const claimReply = record({ ret: number, error_msg: text })
export interface ClaimReply extends Shaped<typeof claimReply> {}

interface Claim {
  uid2: number | string
  /** As it stands: who is claimed is released. */
  is_follow: boolean
  channel: string
}

/** Asks the server. Answers nothing where it refuses, or cannot be asked: the reason is a toast. */
export async function claimLead({ uid2, is_follow, channel }: Claim) {
  const path = `${AppConfig.node}sdk/member/${is_follow ? 'member_sale_unfollow' : 'member_sale_follow'}`
  try {
    const reply = claimReply(await kt_get(path, { uid2, channel }, { outlivesPage: true })) ?? {}
    if (reply.ret !== 1) toast(reply.error_msg || '操作失败')
    return reply
  } catch (error) {
    toast_error_handler(error)
    return {}
  }
}

export const tellClaimed = ({ uid2, is_follow }: Claim) => leadClaimed.send({ uid2, is_follow: !is_follow })
export const toastClaimed = ({ is_follow }: Claim) => toast(is_follow ? '释放成功' : '领取成功')
