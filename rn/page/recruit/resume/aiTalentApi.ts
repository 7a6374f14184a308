import { readAs, record } from '@/core/record/record'
import { listOf, number } from '@/core/record/values'
import { enterpriseGet } from '@/page/recruit/talent/enterpriseGet'
import { talentItem } from '@/page/recruit/talent/TalentItem'

interface Query {
  page?: number
  size?: number
  sid?: string
  /** None, or -1: for all positions. */
  project_id?: number | string
}

const found = readAs(record({ data: record({ list: listOf(talentItem), total: number }) }))

/** Who is recommended for a position. */
export async function fetchResumeList({ page = 0, size = 30, sid, project_id = 0 }: Query = {}) {
  const query = {
    data_version: '4.1',
    page,
    sid,
    size,
    client: 'app',
    project_id: Number(project_id) === -1 ? 0 : project_id,
  }
  const { data } = found(await enterpriseGet('enterprise/project/talent/ai/recommendation', query))
  return { list: data?.list ?? [], total: data?.total ?? 0 }
}
