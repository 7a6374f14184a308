import { AppConfig } from '@/core/config/AppConfig'
import { readEduExp } from '@/core/member/EduExp'
import { readWorkExp } from '@/core/member/WorkExp'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

interface Question {
  uid2?: number | string
  webuid?: string
  fr?: string
  /** 1: names common friends and colleagues. */
  show_cmf_colleague?: number
  ejid?: string
  is_from_pc?: boolean
  trackable_token?: string
}

/** A file that the applicant has sent, by what the server made of it. */
export const attachment = record({ attach_url: text, attach_filename: text })
export interface Attachment extends Shaped<typeof attachment> {}

/** The same file as it was uploaded. */
const resumeFile = record({ f_mime_type: text, f_name: text, f_size: number, f_id: id, f_url: text })
export interface ResumeFile extends Shaped<typeof resumeFile> {}

const detail = record({
  headline: text,
  work_exp: listOf(readWorkExp),
  education: listOf(readEduExp),
  attach: attachment,
  attach2: resumeFile,
  rstatus: number,
  /** Where the recruiter's copies go. */
  email: text,
})
export interface ResumeDetail extends Shaped<typeof detail> {}

/** One applicant's résumé. */
export const fetchResumeData = ({ show_cmf_colleague = 1, is_from_pc = false, ...question }: Question) =>
  kel_get('profile/resume_detail', { ...question, show_cmf_colleague, is_from_pc, jsononly: 1 }, AppConfig.node)

const readDetail = readAs(record({ data: detail }))

export const getResumeInfo = async (question: Question): Promise<ResumeDetail> =>
  readDetail(await fetchResumeData(question)).data ?? {}
