import plainCompany from '@/resource/kit/member/plainCompany.png'
import plainPosition from '@/resource/kit/member/plainPosition.png'
import verifiedCompany from '@/resource/kit/member/verifiedCompany.png'
import verifiedPosition from '@/resource/kit/member/verifiedPosition.png'

interface Judged {
  userInfo?: { judge?: number; position_judge?: number }
}

/** Passed, and passed while a new company is looked at. */
const passed = [1, 3]

export const getCompanyJudgeIcon = ({ userInfo }: Judged) =>
  passed.includes(userInfo?.judge ?? 0) ? verifiedCompany : plainCompany

export const getPositionJudgeIcon = ({ userInfo }: Judged) =>
  userInfo?.position_judge === 1 ? verifiedPosition : plainPosition

export const isBigCompanyHighPositionUnverified = (member?: { is_big_company_high_position_unverified?: unknown }) =>
  Boolean(member?.is_big_company_high_position_unverified)
