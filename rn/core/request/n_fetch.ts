import type { PageContextValue } from '@/core/page/PageContext'
import { mainRequest } from '@/core/request/mainRequest'

/**
 * Asks for a page, and resolves with a refusal too: callers look at `result`. Only an expired login, a captcha and a
 * lost connection reject.
 */
export const n_fetch = <Fields>(path: string, { query }: { query?: object } = {}, _page?: PageContextValue) =>
  mainRequest<Fields>(path, query, undefined, { method: 'GET' }, () => true)
