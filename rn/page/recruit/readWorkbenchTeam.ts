import { askHost, inTime } from '@/core/host/askHost'
import { readJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { currentPage } from '@/core/page/currentPage'
import { isSameId } from '@/core/util/isSameId'

/** The text in which the host keeps the recruiter's teams. That of another account on this phone counts as none. */
export async function readWorkbenchTeam() {
  const text = await inTime(askHost(KeltoNative.getCache, 'workbench_team_data'))
  const { u } = Object(readJson<unknown>(text, undefined)) as { u?: unknown }
  return u === undefined || isSameId(u, currentPage.auth_info.u) ? text : undefined
}
