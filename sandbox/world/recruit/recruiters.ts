import { worldPart } from '../worldPart'

export interface Team {
  co_id: number
  name: string
  license: { id: number; role_id: number[] }[]
}

export interface Recruiter {
  /** Of the workbench: 3 shows the older face of the tab. */
  version: 3 | 4
  /** 1 once verified, 2 while that is under way. */
  judged: 0 | 1 | 2
  isHunter?: boolean
  /** The first is in force. */
  teams: Team[]
  /** The company has taken the seat back. */
  isSeatLost?: boolean
  /** Somebody is recommended also before a position is published. */
  isSuggestedTo?: boolean
}

const usual: Recruiter = { version: 4, judged: 1, teams: [] }

const team = (co_id: number, name: string, ...license: Team['license']): Team => ({ co_id, name, license })

/** By member. */
const known = worldPart(
  () =>
    new Map<number, Recruiter>([
      [
        1003,
        {
          ...usual,
          teams: [
            team(301, '鹿栈数据招聘组', { id: 8801, role_id: [1] }, { id: 8802, role_id: [4] }),
            team(307, '共享招聘中心', { id: 8803, role_id: [1] }),
          ],
        },
      ],
      [1036, { ...usual, teams: [team(311, '粟光微电子招聘组', { id: 8811, role_id: [3] })] }],
      [1012, { ...usual, version: 3 }],
      [1028, { ...usual, isSuggestedTo: true }],
      [1029, { ...usual, judged: 0 }],
      [1133, { ...usual, isHunter: true }],
      [1024, { ...usual, isSeatLost: true }],
    ]),
)

type World = Parameters<typeof known>[0]

/** Everybody can hire: who is not named is a verified recruiter without a team. */
export function recruiterOf(world: World, member: number): Recruiter {
  const recruiter = known(world).get(member) ?? structuredClone(usual)
  known(world).set(member, recruiter)
  return recruiter
}
