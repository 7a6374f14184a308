import { AppConfig } from '@/core/config/AppConfig'

/** The codes of degrees in a member's studies. */
export const DegreeId = {
  JuniorCollege: 0,
  RegularCollege: 1,
  Master: 2,
  Doctor: 3,
  PrimarySchool: 6,
  JuniorHighSchool: 7,
  TechnicalSecondarySchool: 8,
  SeniorHighSchool: 9,
} as const

/** What the server sends for none. */
export const noDegree = 255

interface Degree {
  degree_desc: string
  degree: number
}

/** From the lowest to the highest: callers rely on it. */
const offered: readonly Degree[] = [
  { degree_desc: '小学', degree: DegreeId.PrimarySchool },
  { degree_desc: '初中', degree: DegreeId.JuniorHighSchool },
  { degree_desc: '中专/中技', degree: DegreeId.TechnicalSecondarySchool },
  { degree_desc: '高中', degree: DegreeId.SeniorHighSchool },
  { degree_desc: '专科', degree: DegreeId.JuniorCollege },
  { degree_desc: '本科', degree: DegreeId.RegularCollege },
  { degree_desc: '硕士', degree: DegreeId.Master },
  { degree_desc: '博士', degree: DegreeId.Doctor },
]

export const getAllDegreesAndIdsArr = (): Degree[] => offered.map(degree => ({ ...degree }))

interface Look {
  name: string
  icon: string
  /** That the studies usually take. */
  years: number
}

const looks: Readonly<Record<number, Look>> = {
  0: { name: '专科', icon: 'dazhuan', years: 3 },
  1: { name: '本科', icon: 'benke', years: 4 },
  2: { name: '硕士', icon: 'shuoshi', years: 3 },
  3: { name: '博士', icon: 'boshi', years: 4 },
  4: { name: '博士后', icon: 'boshi', years: 2 },
  6: { name: '小学', icon: 'qita', years: 6 },
  7: { name: '初中', icon: 'qita', years: 3 },
  8: { name: '中专', icon: 'qita', years: 3 },
  9: { name: '高中', icon: 'qita', years: 3 },
}

/** The names by code. */
export const DegreeEntityReverse: Readonly<Record<number, string>> = Object.fromEntries(
  Object.entries(looks).map(([code, { name }]) => [code, name]),
)

const lookOf = (code: unknown) => (typeof code === 'number' ? looks[code] : undefined)

export const degreeStr = (code?: unknown) => lookOf(code)?.name ?? '其他'

/** The same, but nothing for a code without a name. */
export const getEduDegree = (code?: unknown) => lookOf(code)?.name ?? ''

export const degreeIcon = (code?: unknown) => `${AppConfig.node}static/images/${lookOf(code)?.icon ?? 'qita'}.png`

export const newEndDegreeTimeMatch = (code?: unknown) => lookOf(code)?.years ?? 4

/** Schools teach everybody the same. */
export const hasSubject = (code?: number) =>
  code !== DegreeId.PrimarySchool && code !== DegreeId.JuniorHighSchool && code !== DegreeId.SeniorHighSchool
