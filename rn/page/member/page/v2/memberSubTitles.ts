import { MemId } from '@/components/member/MemId'

const subTitles: Partial<Record<number, string>> = {
  [MemId.Business]: '看全部访客，每月主动联系更多人脉',
  [MemId.Vip]: '解锁访客与人脉，职业机会更多一步',
  [MemId.Recruitment]: '更快找到候选人，并直接开聊',
  [MemId.Sale]: '找到对的客户，并联系到决策人',
  [MemId.CareerDevelopment]: '职位优先曝光，投递进度随时可见',
}

/** What a kind of membership is good for, in a line. Without one, the card has its own. */
export const getMemberSubTitle = (mem_id?: number) => subTitles[mem_id ?? 0]
