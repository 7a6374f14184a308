import { worldPart } from './worldPart'

// Each holds a member and a job: "1001 job-61014".

export const collectedJobs = worldPart(() => new Set(['1001 job-62003', '1001 job-62025']))

/** Resumes that do not fit are kept from the job's owner. */
export const filteredJobs = worldPart(() => new Set<string>())

/** They are recommended no more. */
export const refusedJobs = worldPart(() => new Set<string>())

/** The member has opened them, the last one at the end. */
export const browsedJobs = worldPart(
  () => new Set(Array.from({ length: 18 }, (_, index) => `1001 job-${62060 + index}`)),
)
