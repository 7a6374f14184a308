import { worldPart } from './worldPart'

/** The jobs for which a member has sent a resume, the last one at the end: "1001 job-61014". */
export const sentResumes = worldPart(
  () =>
    new Set([
      '1001 job-62010',
      '1001 job-62012',
      // One for each state that an application can have, and one that the app does not know.
      ...Array.from({ length: 13 }, (_, index) => `1001 job-${62104 + index}`),
    ]),
)

/** What a resume held when an employer refused it. */
export const refusedResumes = worldPart(() => new Map<string, string>())
