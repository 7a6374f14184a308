import type { MyCard } from '@/core/member/MyCard'

/** Somebody beyond the member's reach, as the server tells it. */
export interface Limited {
  /** 1 for who is found by recruiters alone, 2 for who can be unlocked. */
  high_talent_block?: number
  high_talent_equity?: { has_right?: boolean | number; left_num?: number | string }
}

/** What OK leads to. */
type LimitWay = 'talentSearch' | 'unlock' | 'memberCentre' | 'adviser'

interface Limit {
  title: string
  content: string
  okText?: string
  okSubText?: string
  way?: LimitWay
}

/** The membership with which companies hire. */
const ofRecruiters = 6

export const isRecruiter = ({ mem_id, mem_st }: Pick<MyCard, 'mem_id' | 'mem_st'>) =>
  mem_id === ofRecruiters && mem_st === 1

/** Why somebody cannot be seen, and what can be done about it. */
export function limitOf({ high_talent_block, high_talent_equity = {} }: Limited, recruits: boolean): Limit {
  if (high_talent_block === 1) {
    const title = '该用户超出3度人脉搜索范围'
    return recruits
      ? {
          title,
          content: '请到【机遇-找人才】进行人才搜索，轻松解锁全网中高端人才库',
          okText: '去人才搜索',
          way: 'talentSearch',
        }
      : { title, content: '可通过添加联系人拓展人脉或者开通企业招聘会员，快速拓展搜索范围' }
  }
  if (high_talent_block !== 2) return { title: '', content: '' }
  const shown = { title: '该用户超出你的人脉范围', content: '继续添加好友扩大人脉圈\r\n或激活会员马上解锁！' }
  const { has_right, left_num = 0 } = high_talent_equity
  if (!has_right) return { ...shown, okText: '马上解锁', way: 'memberCentre' }
  if (Number(left_num) > 0) return { ...shown, okText: '马上解锁', okSubText: `本月剩余${left_num}次`, way: 'unlock' }
  return { ...shown, okText: '联系顾问', way: 'adviser' }
}
