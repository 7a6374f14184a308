import { worldPart } from './worldPart'

/** How the page of a circle looks that no company has. */
export interface GeneralCircle {
  id: number
  desc: string
  /** For the people of one job: how they call it. */
  job?: string
  color?: string
  /** Its tabs have orders; others have plain tabs, or none. */
  tabs?: 'ordered' | 'plain'
  /** Only members of this profession write there. */
  onlyFor?: number
}

export const generalCircles: readonly GeneralCircle[] = [
  { id: 9001, desc: '把需求、评审和老板的话，讲给听得懂的人听', job: '产品经理', color: '#D3DAF5', tabs: 'ordered' },
  { id: 9002, desc: '代码能跑就别动，帖子能发就别憋着', job: '研发工程师', color: '#D5EFE6', tabs: 'plain' },
  { id: 9003, desc: '招人的、留人的、送人走的，都在这里', job: '人力资源', tabs: 'plain', onlyFor: 1003 },
  { id: 9010, desc: '和聪明的机器一起上班', job: 'AI 应用' },
  { id: 9101, desc: '走出东门，还是同学' },
  { id: 9102, desc: '潮水退了，人还在' },
]

/** In which circle of their job members were last. */
export const latestJobCircles = worldPart(() => new Map<number, number>())
