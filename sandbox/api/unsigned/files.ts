import { Hono } from 'hono'
import { materials } from '../../world/materials'
import type { ApiEnv } from '../ApiEnv'

/** The file host. It knows nobody, and has no envelope around what it gives. */
export const files = new Hono<ApiEnv>().basePath('/files')

files.get('/:path{.+}', c => {
  const document = materials[c.req.param('path')]
  return document ? c.json(document) : c.json({ error: 'Document not found' }, 404)
})
