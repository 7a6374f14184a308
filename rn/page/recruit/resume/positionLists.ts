import { readAs, record } from '@/core/record/record'
import { id, listOf, number, text } from '@/core/record/values'
import { fetchPositions, type RecruiterPosition } from '@/page/recruit/position/recruiterPositions'
import { serverPaths } from '@/page/recruit/serverPaths'
import { type TalentItem, talentItem } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

/** Not all talents come with their place, which records and web résumés tell. */
export const placed = (talents: readonly TalentItem[], page: number) =>
  talents.map((talent, index) => ({ page, index, ...talent }))

interface Paging {
  page: number
  size: number
}

interface PositionPage {
  list: readonly RecruiterPosition[]
  total: number
}

const validJob = record({ jid: id, ejid: text, position: text, badge: number }, 'jid')
const validJobs = readAs(record({ valid_joblist: listOf(validJob) }))

/** The recruiter's positions: a page of them on a team workbench, else all at once. */
export async function getProjectListData(isV4: boolean, { page, size }: Paging): Promise<PositionPage> {
  if (isV4) {
    const { project_list, total } = await fetchPositions({ page, size })
    return { list: project_list, total }
  }
  const { valid_joblist = [] } = validJobs(await workbenchGet(serverPaths.validJobs, { page, size }))
  const list = valid_joblist.map(({ jid, position, ...job }) => ({ id: jid, jid, name: position || '职位', ...job }))
  return { list, total: list.length }
}

const applications = readAs(
  record({
    data: record({ list: listOf(talentItem), total: number }),
    // Older replies have them at the top.
    resume_list: listOf(talentItem),
    total: number,
  }),
)

/** Of which position, by `id`. */
interface Query extends Paging {
  /** None, or -1: of all positions. */
  id?: number | string
}

/** Who has applied for a position and waits for an answer. */
export async function getApplyListData(isV4: boolean, { id = 0, ...paging }: Query) {
  const position = Number(id) === -1 ? 0 : id
  const reply = isV4
    ? await workbenchGet(serverPaths.applicants, { ...paging, job_application_type: 1, project_id: position })
    : await workbenchGet(serverPaths.receivedResumes, { ...paging, jid: position })
  const { data, resume_list = [], total = 0 } = applications(reply)
  const found = data ? { list: data.list ?? [], total: data.total ?? 0 } : { list: resume_list, total }
  return { ...found, list: placed(found.list, paging.page) }
}
