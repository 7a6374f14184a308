import { AppConfig } from '@/core/config/AppConfig'
import type { PageContextValue } from '@/core/page/PageContext'
import { kel_get } from '@/core/request/kel_get'

interface Options {
  expire?: number
  /** A text, for a flag that says more than when it was set. */
  customValue?: string
}

/** Notes on the server that the member has seen something now. Nobody waits for it. */
export function updateTimeFlags(
  flags: string | readonly string[],
  page?: Pick<PageContextValue, 'auth_info'>,
  { expire, customValue }: Options = {},
) {
  const names = [flags].flat()
  if (names.length === 0 || !page?.auth_info) return
  const path = customValue === undefined ? 'sdk/jobs/updateTimeFlags' : 'sdk/jobs/updateCustomFlags'
  kel_get(path, { flags: names.join(','), expire, customValue }, AppConfig.node).catch(() => {})
}
