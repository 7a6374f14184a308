import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text, textIfAny } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { serverPaths } from '@/page/job/serverPaths'

const file = record({ f_name: text, f_type: text, f_size: number })

/** The resume that a member has uploaded. Without a name there is none. */
export interface AttachedResume extends Shaped<typeof file> {}

const project = record(
  {
    project_name: text,
    start_date: text,
    /** Empty while it runs. */
    end_date: textIfAny,
    project_role: text,
    description: text,
    /** 2: it is not shown. */
    status: number,
  },
  'project_name',
)

export interface ResumeProject extends Shaped<typeof project> {}

const resume = record({ attach2: file, projects: listOf(project) })

interface ResumeData extends Shaped<typeof resume> {}

export const loadResumeData = (): Promise<ResumeData> =>
  kel_get(serverPaths.resumeData, null, AppConfig.node)
    .then(readAs(record({ data: resume })))
    .then(({ data = {} }) => data)

const shownTypes = ['application/pdf', 'image/jpeg', 'image/png', 'application/msword', 'application/vnd.ms-works']
const shownEndings = ['docx', 'doc', 'pdf']

/** Whether the app can show a file. Pictures are known by their type alone. */
export const isSupportedPreview = (type = '', name = '') =>
  shownTypes.includes(type) || (name.includes('.') && shownEndings.includes(name.split('.').at(-1) ?? ''))
