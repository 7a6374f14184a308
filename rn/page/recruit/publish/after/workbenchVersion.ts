import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { getCache } from '@/core/storage/hostStorage'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

const workbench = record({ version: number })

/** The look of the recruiter's tab with which industries came. */
function found(store: PublishStore, known: unknown) {
  const isV41 = workbench(known)?.version === 4
  if (isV41) store.update({ isV41 })
  return isV41
}

/** By what the host keeps of the teams. */
export const getWorkbenchV41Status = async (store: PublishStore) => found(store, await getCache('workbench_team_data'))

export const getWorkbenchV41StatusFromApi = (store: PublishStore) =>
  workbenchGet<{ data?: unknown }>('sdk/jobs/workbench/version_check', {
    ...store.page.auth_info,
    client: 'app',
    no_cache: 1,
  }).then(
    ({ data }) => found(store, data),
    () => false,
  )

/** Whether the recruiter works on that workbench. */
export const isUserV41 = async (store: PublishStore) =>
  (await getWorkbenchV41Status(store)) || getWorkbenchV41StatusFromApi(store)
