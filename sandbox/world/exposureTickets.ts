import { worldPart } from './worldPart'

interface Ticket {
  id: number
  /** 1 unused, 2 used, 3 run out. */
  st: number
  title: string
  desc: string
  time_text: string
}

const made = (st: number, count: number, words: (at: number) => Omit<Ticket, 'id' | 'st'>): Ticket[] =>
  Array.from({ length: count }, (_, at) => ({ id: 9000 + st * 100 + at, st, ...words(at) }))

const jobs = ['产品经理', '数据产品经理', '高级用户研究员']

/** Of whoever asks: the sample knows no more than one set. */
export const exposureTickets = worldPart(() => [
  ...made(1, 2, at => ({
    title: at ? '职业发展会员赠送' : '定向曝光券',
    desc: '把你的简历放到招聘方列表的最前面',
    time_text: at ? '3 月 31 日前可用' : '今天 24:00 过期',
  })),
  ...made(2, 13, at => ({
    title: '定向曝光券',
    desc: `已向「${jobs[at % jobs.length]}」的招聘方曝光`,
    time_text: `${at + 1} 天前使用`,
  })),
])
