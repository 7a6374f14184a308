import { once } from 'es-toolkit'
import { currentPage } from '@/core/page/currentPage'
import { readAs, record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

const answer = readAs(record({ data: record({ version: number }) }))

/** The recruiter's workbench: 4 is that of a team. */
export async function fetchWorkbenchVersion() {
  const { u } = currentPage.auth_info
  const params = { client: 'app', u, uid: u, no_cache: 1 }
  return answer(await workbenchGet('sdk/jobs/workbench/version_check', params)).data?.version
}

const usual = 4

/** The same for a list, which asks for it once: the usual one where the server does not tell. */
export const askVersionOnce = () =>
  once(() =>
    fetchWorkbenchVersion().then(
      version => version ?? usual,
      () => usual,
    ),
  )
