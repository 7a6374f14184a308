import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { flag, listOf, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { fetchPosition } from '@/page/recruit/position/recruiterPositions'
import { enterpriseGet } from '@/page/recruit/talent/enterpriseGet'
import { talentItem } from '@/page/recruit/talent/TalentItem'

type ProjectId = number | string

interface Query {
  data_version?: string
  client?: string
  page?: number
  size?: number
  sid?: string
  /** None, or -1: for all positions. */
  project_id?: ProjectId
}

const projectOf = (project_id: ProjectId = 0) => (Number(project_id) === -1 ? 0 : project_id)

const found = readAs(record({ data: record({ list: listOf(talentItem), total: number, is_show_import_enter: flag }) }))

/** Who is recommended for a position. */
export async function fetchResumeList(query: Query = {}) {
  const { data_version = '4.1', page = 0, sid, size = 30, client = 'app', project_id } = query
  const params = { data_version, page, sid, size, client, project_id: projectOf(project_id) }
  return found(await enterpriseGet('enterprise/project/talent/ai/recommendation', params))
}

/** Whether recommendations can be made, by the caller's fields. */
export const fetchAiChecker = (fields: object = {}) => enterpriseGet('enterprise/project/talent/ai/checker', fields)

const dashboard = readAs(record({ data: record({ new_count: number }) }))

/** How many have been recommended newly for a position. */
export async function fetchAiRecBadge({ project_id }: Pick<Query, 'project_id'> = {}) {
  const params = { project_id: projectOf(project_id) }
  return dashboard(await enterpriseGet('enterprise/project/talent/ai/dashboard', params))
}

export const getProjectInfo = ({ project_id }: Pick<Query, 'project_id'> = {}) => fetchPosition(projectOf(project_id))

/** The recruiter's account with the company. */
export const fetchAiAccount = () => enterpriseGet('enterprise/manager/account')

export const AI_RESUME_LIST_SLIDE_GUIDE = 'ai_resume_list_slide_guide'

/** Whether the member has seen how to go through résumés. */
export async function getSlideGuideFlag(fields: object = {}) {
  const params = { ...fields, flag: AI_RESUME_LIST_SLIDE_GUIDE }
  const { data } = await kel_get<{ data?: unknown }>('sdk/jobs/getTimeFlag', params, AppConfig.node)
  return { data }
}
