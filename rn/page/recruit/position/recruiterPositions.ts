import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, id, listOf, number, text } from '@/core/record/values'
import { enterpriseGet } from '@/page/recruit/talent/enterpriseGet'

const position = record(
  {
    /** The project, as newer requests know the position. */
    id,
    jid: id,
    ejid: text,
    name: filledText,
    /** The same, where the name is missing. */
    position: filledText,
    province: text,
    city: text,
    degree_str: text,
    work_time_str: text,
    salary_info: text,
    /** How many applicants wait. */
    apply_cnt: number,
    /** 1: somebody has applied since the recruiter was there. */
    badge: number,
  },
  'id',
)
export interface RecruiterPosition extends Shaped<typeof position> {}

const pageOfPositions = readAs(record({ data: record({ project_list: listOf(position), total: number }) }))

const named = (project: RecruiterPosition) =>
  project.name ? project : { ...project, name: project.position ?? '职位' }

/** A page of the member's own open positions, the newest first. */
export async function fetchPositions({ page = 0, size = 20 } = {}) {
  const { data } = pageOfPositions(await enterpriseGet('enterprise/project/list', { page, size, client: 'app' }))
  const { project_list = [], total = project_list.length } = data ?? {}
  return { project_list: project_list.map(named), total }
}

/** One of them. */
export const fetchPosition = async (project_id: number | string) =>
  readAs(record({ data: position }))(await enterpriseGet('enterprise/project/get', { project_id }))
