import { careers } from '../careers'
import type { World } from '../createWorld'
import { worldPart } from '../worldPart'

export interface IdentityLabel {
  id: number
  prefix: string
  profession: string
  suffix: string
  is_verified: number
}

export type LabelKind = 'work' | 'edu'

/** What a member may say of their work or their studies beside the nickname. */
export function labelsOf(world: World, member: number, kind: LabelKind): IdentityLabel[] {
  const { work_exp = [], education = [] } = careers(world).get(member) ?? {}
  if (kind === 'edu') {
    return education.map(({ id, school = '', judge }) => {
      return { id: Number(id), prefix: '', profession: school, suffix: '校友', is_verified: judge === 1 ? 1 : 0 }
    })
  }
  return work_exp.flatMap(({ id, company = '', position = '', cur, judge }) => {
    const verified = { is_verified: judge === 1 ? 1 : 0 }
    return [
      { id: Number(id) * 2, prefix: cur ? '' : '前', profession: position, suffix: '', ...verified },
      { id: Number(id) * 2 + 1, prefix: cur ? '' : '前', profession: company, suffix: '员工', ...verified },
    ]
  })
}

/** Which of them are shown, by member. Who has chosen none shows the first one of their work. */
const chosen = worldPart(() => new Map<string, number[]>())

export function shownLabels(world: World, member: number, kind: LabelKind) {
  const all = labelsOf(world, member, kind)
  const ids = chosen(world).get(`${member}/${kind}`)
  return ids ? all.filter(({ id }) => ids.includes(id)) : all.slice(0, kind === 'work' ? 1 : 0)
}

export const chooseLabels = (world: World, member: number, kind: LabelKind, ids: number[]) =>
  chosen(world).set(`${member}/${kind}`, ids)
