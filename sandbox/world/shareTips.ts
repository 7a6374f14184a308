import type { ShareMpConfig } from '@/page/person/data/ProfileBasicData'
import { accounts } from './accounts'
import { worldPart } from './worldPart'

const { paying, recruiter, elite } = accounts

/** Who is invited to share the own card, by the experiment that the member takes part in. */
export const shareTips = worldPart(
  () =>
    new Map<number, ShareMpConfig>([
      [Number(recruiter.u), { bucket_exp2: 'A', add_exp_and_modify_contact: true }],
      [Number(paying.u), { bucket_exp3: 'B', group_exp3: '3.1', alternate_group_exp3: ['3.1', '3.2', '3.3'] }],
      [Number(elite.u), { bucket_exp3: 'C', group_exp3: '3.4', alternate_group_exp3: ['3.5'] }],
    ]),
)

/** On whose profiles visitors are invited to follow what they write. */
export const invitesToFollow: ReadonlySet<number> = new Set([1013])
