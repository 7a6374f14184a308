import { currentPage } from '@/core/page/currentPage'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { uniqueId } from '@/core/util/uniqueId'

type Route = Partial<RouteRecord>

/** A route may hold anything; only texts and numbers name a page or a trace. */
const nameOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '')

/** The names of the pages on the way to the named one, and its own. */
export function creatFromChain(name = '', { from_chain, from, query }: Route = {}) {
  const source = nameOf(from) || nameOf(query?.from)
  return name ? [nameOf(from_chain) || source, name].filter(Boolean).join(',') : source
}

export const newTraceId = uniqueId

/** What a page puts into its records and hands to the pages that it opens, so that they share one trace. */
export function addTrace(name = '', req: Route = currentPage.req) {
  const { trace_id } = Object(req.trackParams) as { trace_id?: unknown }
  return { from_chain: creatFromChain(name, req), trace_id: nameOf(trace_id) || newTraceId() }
}
