import { Hono } from 'hono'
import { variables } from '../../world/variables'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** Settings from afar. */
export const pbs = new Hono<ApiEnv>().basePath('/open/pbs')

pbs.get('/vesper/get_variables', c => {
  const names = c.req.query('variables')?.split(',') ?? []
  return ok(c, { variables: Object.fromEntries(Object.entries(variables).filter(([name]) => names.includes(name))) })
})
