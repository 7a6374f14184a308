import { AppConfig } from '@/core/config/AppConfig'
import type { PageContextValue } from '@/core/page/PageContext'
import { parse_json_for_jobs_workbench } from '@/core/request/readReply'
import { scriptFetch } from '@/core/request/scriptFetch'
import { appendParams } from '@/core/util/urls'

/** Asks whether the recruiter's seat still stands. Reading the reply leads home when it does not. */
export function checkWorkbenchTeam(context?: Pick<PageContextValue, 'auth_info'>) {
  if (!context) return
  const address = appendParams(`${AppConfig.node}sdk/jobs/workbench/team_check`, {
    ...context.auth_info,
    client: 'app',
  })
  scriptFetch(address)
    .then(parse_json_for_jobs_workbench)
    .catch(() => {})
}
