import { number } from '@/core/record/values'

interface DeliveryStatus {
  text: string
  color: string
  /** What the recruiter did. */
  desc?: string
}

const closed = '#AFB1BC'
const neutral = '#15161F'
const noticed = '#1963FF'
const passed = '#16A969'

/** What became of a resume, by the server's number. */
export const statusNew: Record<number, DeliveryStatus | undefined> = {
  0: { text: '职位关闭', color: closed },
  1: { text: '已投递', color: neutral, desc: '你的简历投递给对方' },
  2: { text: '已查看简历', color: noticed, desc: '对方查看了你的简历' },
  3: { text: '不合适', color: neutral, desc: '对方将你标记为不合适' },
  4: { text: '通过初筛', color: passed, desc: '对方将你通过初筛' },
  5: { text: '已查看电话', color: noticed, desc: '对方查看了你的电话' },
  6: { text: '已查看邮箱', color: noticed, desc: '对方查看了你的邮箱' },
  7: { text: '已下载附件', color: noticed, desc: '对方下载了你的附件简历' },
  8: { text: '已转发附件', color: noticed, desc: '对方转发了你的附件简历' },
  9: { text: '已下载简历', color: noticed, desc: '对方下载了你的简历' },
  10: { text: '特别关注你', color: noticed, desc: '对方将你标记为特别关注' },
  11: { text: '储备了你', color: noticed, desc: '对方将你加入了人才储备' },
}

/** The code comes as text too. An empty one is none, and not 0. */
export const deliveryStatusOf = (status: unknown): Partial<DeliveryStatus> => statusNew[number(status) ?? -1] ?? {}

/** On dark ground. */
export const darkInks: Record<string, 'common-tertiary' | 'common-primary' | 'common-blue' | 'common-green'> = {
  [closed]: 'common-tertiary',
  [neutral]: 'common-primary',
  [noticed]: 'common-blue',
  [passed]: 'common-green',
}
