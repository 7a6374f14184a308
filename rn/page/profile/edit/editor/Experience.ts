import type { EduExp } from '@/core/member/EduExp'
import type { WorkExp } from '@/core/member/WorkExp'

/** A job or studies: what editors do with them is mostly the same. */
export type Experience = WorkExp & EduExp
