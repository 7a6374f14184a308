/*
 * Answers with the settings whose names the caller lists, separated by commas, and leaves out
 * names that it does not know.
 */
import { Hono } from 'hono'
import { variables } from '../../world/variables'
import type { ApiEnv } from '../ApiEnv'
import { layoutsHeader } from '../layouts'
import { ok } from '../reply'

/** Settings from afar. */
export const pbs = new Hono<ApiEnv>().basePath('/open/pbs')

pbs.get('/vesper/get_variables', c => {
  const names = c.req.query('variables')?.split(',') ?? []
  // The header is written like a query string. It is spread last, so its values win over the
  // world's variables.
  const known = { ...variables, ...Object.fromEntries(new URLSearchParams(c.req.header(layoutsHeader))) }
  return ok(c, { variables: Object.fromEntries(Object.entries(known).filter(([name]) => names.includes(name))) })
})
