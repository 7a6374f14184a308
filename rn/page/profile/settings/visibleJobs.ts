import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'

const hidden = 2

/** The member's own jobs, as far as others may know of them. */
export const fetchVisibleJobs = async (tag: string) =>
  (await getMyInfoPromise(tag))?.work_exp?.filter(({ status }) => status !== hidden) ?? []
