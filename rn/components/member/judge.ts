import type { Numeric } from '@/components/member/MemberState'
import { text } from '@/core/record/values'
import { getResourceUri } from '@/core/share/getResourceUri'
import verifiedCompany from '@/resource/kit/member/verifiedCompany.png'
import verifiedPosition from '@/resource/kit/member/verifiedPosition.png'

/** What a person record tells of verifications. */
export interface Judged {
  /** Of the company: 1 passed, 2 running, 3 passed and running again. */
  judge?: Numeric
  /** Of the position: 1 passed. */
  position_judge?: Numeric
}

const asInteger = (value: unknown) => Number.parseInt(text(value) ?? '', 10)

export const isPositionJudge = (person?: Judged | null) => asInteger(person?.position_judge) === 1

export const isCompanyJudge = (person?: Judged | null) => [1, 3].includes(asInteger(person?.judge))

interface Question {
  userInfo?: Judged | null
  /** In the place of the kit's own marks. */
  assignedIcons?: { position_judge_icon?: string; judge_icon?: string }
}

/** The address of a person's verification mark, of which the position's wins. Empty for who has none. */
export function getJudgeIconByUser({ userInfo, assignedIcons }: Question) {
  if (!userInfo) return undefined
  if (isPositionJudge(userInfo)) return assignedIcons?.position_judge_icon || getResourceUri({ url: verifiedPosition })
  if (isCompanyJudge(userInfo)) return assignedIcons?.judge_icon || getResourceUri({ url: verifiedCompany })
  return ''
}
