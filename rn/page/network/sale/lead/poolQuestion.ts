import type { Lead } from '@/page/network/sale/Lead'

type Others = Pick<Lead, 'total_other_followers'>

/** Others have claimed the lead. */
export const hasOthers = ({ total_other_followers }: Others) => Number(total_other_followers) > 0

/** What is asked before a lead is released, or claimed where others were first. */
export function poolQuestion(is_follow = false, contact: Others = {}) {
  if (is_follow) return { title: '确认移出线索池吗?', cancel_text: '取消', ok_text: '确定' }
  if (hasOthers(contact)) return { title: '此线索已被他人领取，是否继续领取？', cancel_text: '否', ok_text: '是' }
  return { title: '', cancel_text: '取消', ok_text: '确定' }
}
