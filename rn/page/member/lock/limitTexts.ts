import type { MyCard } from '@/core/member/MyCard'

/** What OK leads to. */
type LimitWay = 'unlock' | 'memberCentre' | 'adviser'

interface Limit {
  okText: string
  content: string
  way: LimitWay
}

const lines = (...texts: string[]) => texts.join('\r\n')

/** What a member learns of somebody who is hidden, by the own membership and whether an unlock is left. */
export function limitTexts({ mem_st, mem_id = 0 }: Partial<MyCard>, hasUnlock: boolean): Limit {
  const kind = mem_st === 1 ? mem_id : 0
  const open: Pick<Limit, 'okText' | 'way'> = { okText: '马上解锁', way: 'unlock' }
  if ([2, 9].includes(kind)) {
    const content = lines('继续添加好友扩大人脉圈', '或升级会员获得更多解锁额度')
    return { content, ...(hasUnlock ? open : { okText: '升级会员', way: 'memberCentre' }) }
  }
  if ([3, 5, 8].includes(kind)) {
    const content = lines('由于对方目前不在你的人脉范围内', '需要解锁人脉后，才可进行建联')
    return { content, ...(hasUnlock ? open : { okText: '联系顾问', way: 'adviser' }) }
  }
  const content = lines('继续添加好友扩大人脉圈', '或激活会员马上解锁！')
  return { content, ...open, way: hasUnlock ? 'unlock' : 'memberCentre' }
}
