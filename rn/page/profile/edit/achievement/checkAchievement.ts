import { toast } from '@/core/message/toast'
import type { Project } from '@/page/person/data/useFetchProjects'
import type { Certificate } from '@/page/person/data/useFetchQualificationCertificates'

type Needed<Entry> = readonly (readonly [keyof Entry, string])[]

/** Whether all is there that must be. The member is told of the first that is not. */
const checks =
  <Entry>(needed: Needed<Entry>) =>
  (entry?: Entry | null) => {
    if (!entry) return false
    const missing = needed.find(([field]) => !entry[field])
    if (missing) toast(missing[1])
    return !missing
  }

export const checkProject = checks<Project>([
  ['project_name', '请填写项目名称'],
  ['project_role', '请填写担任角色'],
  ['start_date', '请选择项目开始时间'],
  ['end_date', '请选择项目结束时间'],
  ['description', '请填写项目描述'],
])

export const checkCertificate = checks<Certificate>([['title', '请选择资质证书']])
