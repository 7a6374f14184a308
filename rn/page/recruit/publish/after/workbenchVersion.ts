import { readJson } from '@/core/host/Json'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import { readWorkbenchTeam } from '@/page/recruit/readWorkbenchTeam'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

const workbench = record({ version: number })

/** The look of the recruiter's tab with which industries came. */
function found(store: PublishStore, known: unknown) {
  const isV41 = workbench(known)?.version === 4
  if (isV41) store.update({ isV41 })
  return isV41
}

/** By what the host keeps of the teams. */
export const getWorkbenchV41Status = async (store: PublishStore) =>
  found(store, readJson<unknown>(await readWorkbenchTeam(), undefined))

export const getWorkbenchV41StatusFromApi = (store: PublishStore) =>
  workbenchGet<{ data?: unknown }>('sdk/jobs/workbench/version_check', {
    ...store.page.auth_info,
    client: 'app',
    no_cache: 1,
  }).then(
    ({ data }) => found(store, data),
    () => false,
  )

/** What each form has asked: whatever follows a publish waits for that answer. */
const checks = new WeakMap<PublishStore, Promise<boolean>>()

/** Whether the recruiter works on that workbench. */
export function isUserV41(store: PublishStore) {
  const check = getWorkbenchV41Status(store).then(isV41 => isV41 || getWorkbenchV41StatusFromApi(store))
  checks.set(store, check)
  return check
}

export const ensureUserV41Status = (store: PublishStore) => checks.get(store) ?? isUserV41(store)
