import { type Choice, pathOf } from '@/core/member/professionPath'
import type { UserV3 } from '@/core/member/UserV3'
import { isSameId } from '@/core/util/isSameId'

type Code = string | number
type Member = Partial<Pick<UserV3, 'profession' | 'profession2' | 'major2'>> & { major?: unknown }

interface OldProfession {
  id: Code
  name: string
  majors: readonly { id: Code; name: string }[]
}

/** The codes of older records. Only the server has ever known them. */
const pfmj: readonly OldProfession[] = []
const unknown = '其它'

/** Whether the record has its choices as paths, and not as bare codes. */
export const ispfmv2 = ({ profession2, major2 }: Member = {}) => Array.isArray(profession2) || Array.isArray(major2)

const firstName = (choice?: Choice) => pathOf(choice)[0]?.name

export function getProfession(member: Member = {}, broadest = false) {
  const { profession2 } = member
  const name = broadest ? firstName(profession2) : pathOf(profession2).at(-1)?.name
  return name || readOldCodes(member.profession, member.major).profession
}

export const getMajor = (member: Member = {}) =>
  firstName(member.major2) || readOldCodes(member.profession, member.major).major

function readOldCodes(profession: unknown, major: unknown) {
  const found = pfmj.findLast(({ id }) => isSameId(id, profession))
  const below = found?.majors.find(({ id }) => isSameId(id, major))
  return { profession: found?.name ?? unknown, major: below?.name ?? unknown }
}

interface Names {
  profession: string
  major: string
}

/** The names behind two codes, or of what a member has chosen; with a separator as one text. */
export default function readProfessionMajor(
  profession: unknown,
  major: unknown,
  separator?: undefined,
  member?: Member,
): Names
export default function readProfessionMajor(
  profession: unknown,
  major: unknown,
  separator: string,
  member?: Member,
): string
export default function readProfessionMajor(profession: unknown, major: unknown, separator?: string, member?: Member) {
  const names = member
    ? { profession: getProfession(member), major: getMajor(member) }
    : readOldCodes(profession, major)
  return typeof separator === 'string' ? names.profession + separator + names.major : names
}

const partsOf = (text = '') => text.split(',').filter(Boolean)

/** Pairs two texts with commas, as far as the shorter one goes. */
export function mergeToIndustryItems(labels?: string, values?: string) {
  const known = partsOf(values)
  return partsOf(labels)
    .slice(0, known.length)
    .map((label, at) => ({ label, value: known[at] }))
}
