/*
 * Chooses between the verified and the plain picture for a member's company and position, leaving
 * the decision to the shared judge functions. A last helper reads a single flag of the member.
 */
import { isCompanyJudge, isPositionJudge, type Judged } from '@/components/member/judge'
import { flag } from '@/core/record/values'
import plainCompany from '@/resource/kit/member/plainCompany.png'
import plainPosition from '@/resource/kit/member/plainPosition.png'
import verifiedCompany from '@/resource/kit/member/verifiedCompany.png'
import verifiedPosition from '@/resource/kit/member/verifiedPosition.png'

interface Question {
  userInfo?: Judged | null
}

export const getCompanyJudgeIcon = ({ userInfo }: Question) =>
  isCompanyJudge(userInfo) ? verifiedCompany : plainCompany

export const getPositionJudgeIcon = ({ userInfo }: Question) =>
  isPositionJudge(userInfo) ? verifiedPosition : plainPosition

/**
 * The field may come in any form, so flag reads it first. A missing member is read as a missing
 * field.
 */
export const isBigCompanyHighPositionUnverified = (member?: { is_big_company_high_position_unverified?: unknown }) =>
  Boolean(flag(member?.is_big_company_high_position_unverified))
