import type { CombinedGuide } from '@/page/job/getCombinedGuideInfoV1'

/** What a résumé needs, in the order in which the guide asks for it. */
const screens = { work: 'GuideWorkExp', education: 'GuideEduExp', base_info: 'GuideBaseInfo' } as const

export type Section = keyof typeof screens

const order = Object.keys(screens) as Section[]

/** Who studies needs no job yet. */
const isComplete = (guide: CombinedGuide, section: Section) =>
  Boolean(guide[section]?.complete || (section === 'work' && guide.is_student))

export const isAllComplete = (guide: CombinedGuide) => order.every(section => isComplete(guide, section))

/** What the button of a section says while that is open. */
export const buttonTextOf = (guide: CombinedGuide, section: Section) =>
  order.every(other => other === section || isComplete(guide, other)) ? '提交' : '下一步'

/** What comes after a section, if anything. */
export function sectionAfter(guide: CombinedGuide, section: Section) {
  const next = order.slice(order.indexOf(section) + 1).find(later => !isComplete(guide, later))
  return next && { component: screens[next], id: guide[next]?.id ?? -1 }
}
