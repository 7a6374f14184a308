import type { Context } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'

/** Without `before_id` what is unread, which the caller has thereby read; else what came before that notice. */
export function noticePage<Notice extends { id: number }>(c: Context<ApiEnv>, all: Notice[], unread: Notice[]) {
  const { before_id, min_count } = c.var.params
  const isHistory = before_id !== undefined
  const shown = all.findIndex(({ id }) => String(id) === before_id) + 1
  const wanted = isHistory ? all.slice(shown) : unread
  const { items, remain } = pageOf(c, wanted, isHistory ? Number(min_count) : wanted.length)
  return { items, more: remain > 0 ? 1 : 0, min_id: items.at(-1)?.id ?? 0, badges_uptime: Date.now() }
}
