import { worldPart } from './worldPart'

/** A resume that a member has uploaded. */
export interface ResumeFile {
  f_name: string
  f_type: string
  f_size: number
}

/** By member. */
export const resumeFiles = worldPart(
  () =>
    new Map<number, ResumeFile>([[1004, { f_name: '产品负责人简历.pdf', f_type: 'application/pdf', f_size: 384_000 }]]),
)
