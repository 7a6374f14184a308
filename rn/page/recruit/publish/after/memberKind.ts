import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import { isRecruitmentMember } from '@/page/recruit/talent/memberKinds'

export type MemberKind = 'recruitmentMem' | 'notRecruitmentMem'

export const memberKindOf = ({ memInfo }: PublishStore): MemberKind =>
  isRecruitmentMember(memInfo) ? 'recruitmentMem' : 'notRecruitmentMem'

/** For records. */
export const showTypeOf = (kind: MemberKind) => Number(kind === 'recruitmentMem')

/** By which a membership is known that was bought after publishing. */
export const exposureSource = ({ formType }: PublishStore) =>
  formType === 'publish' ? 'recruiter_ai_exposure' : 'recruiter_ai_exposure_reopen'
