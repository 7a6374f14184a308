import { Hono } from 'hono'
import type { Branch } from '@/core/member/Branch'
import { directions, industries, subjects } from '../../world/industries'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

// Whoever registers chooses from these too.

/** Industries, with those first that the caller names. */
const sortedFor = (pfs = '') => {
  const isFirst = ({ code }: Branch) => Number(pfs.split(',')[0] === code)
  return industries.toSorted((one, other) => isFirst(other) - isFirst(one))
}

export const branches = new Hono<ApiEnv>().basePath('/open/user/v5')

branches.get('/profession', c => ok(c, { profession: sortedFor(c.req.query('pfs')) }))
branches.get('/profession_with_predict', c => ok(c, { profession: industries }))

const withoutFiner = ({ code, name }: Branch) => ({ code, name })

/** What can be chosen depends on the industry: students have subjects. */
branches.get('/major', c => {
  const list = c.req.query('pf') === '19' ? subjects : directions
  return ok(c, { major: list.map(withoutFiner) })
})

export const finerBranches = new Hono<ApiEnv>().basePath('/web/sdk/profile/forward')

finerBranches.get('/get_major_tags', c => {
  const found = [...directions, ...subjects].find(({ code }) => code === c.req.query('major_code'))
  return ok(c, { data: found?.sub?.map(({ code, name }) => ({ mj_code: code, tag_name: name })) ?? [] })
})
