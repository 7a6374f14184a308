import { sampleCompanies } from './companies'
import { worldPart } from './worldPart'

export interface School {
  sid: number
  name: string
  count: string
  /** Of its alumni. One that has not opened yet has no posts. */
  circle: number
  isOpen: boolean
}

export const schools: readonly School[] = [
  { sid: 701, name: '临江理工大学', count: '12,806 位校友', circle: 9101, isOpen: true },
  { sid: 702, name: '东滩大学', count: '9,120 位校友', circle: 9102, isOpen: true },
  { sid: 703, name: '中欧国际工商管理与公共政策联合研究院', count: '342 位校友', circle: 9103, isOpen: false },
]

/** Where the alumni of a school work. */
export const companiesOf = (sid: number) => sampleCompanies.filter(({ id }) => (id + sid) % 3 > 0)

interface Progress {
  /** So many companies the member can unlock. */
  credits: number
  isCertified: boolean
  unlocked: Set<number>
}

const progress = worldPart(
  () => new Map<number, Progress>([[1001, { credits: 1, isCertified: true, unlocked: new Set([302]) }]]),
)

/** What a member has reached in the campaign. */
export const fissionOf = (world: Parameters<typeof progress>[0], member: number) => {
  const known = progress(world).get(member) ?? { credits: 0, isCertified: false, unlocked: new Set<number>() }
  progress(world).set(member, known)
  return known
}
