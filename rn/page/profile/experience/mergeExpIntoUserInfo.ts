import type { UserV3 } from '@/core/member/UserV3'

type Lists = Partial<Pick<UserV3, 'work_exp' | 'education'>>

/** The profile knows more of a job than the member's own record does, such as the school's circle. */
const merge = <Exp extends { id?: number | string }>(fresh: readonly Exp[], shown: readonly Exp[] = []) =>
  fresh.map(exp => ({ ...shown.find(({ id }) => Number(id) === Number(exp.id)), ...exp }))

/** The record with its jobs and studies as the profile shows them, changed by what the record says of them. */
export function mergeExpIntoUserInfo<Info extends Lists>(info: Info, shown?: Lists): Info {
  if (!info?.work_exp || !info.education) return info
  try {
    return {
      ...info,
      work_exp: merge(info.work_exp, shown?.work_exp),
      education: merge(info.education, shown?.education),
    }
  } catch {
    // One damaged entry must not cost the rest of the record.
    return info
  }
}
