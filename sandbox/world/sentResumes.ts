import { worldPart } from './worldPart'

/** The jobs for which a member has sent a resume: "1001 job-61014". */
export const sentResumes = worldPart(() => new Set<string>())
