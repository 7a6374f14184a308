/*
 * Answers the lookups and checks behind the company and title fields, and switches the headhunter
 * flag on the member's recruiter record. The lookups filter by `params.chars`, where a missing
 * value matches everything. The flag set here is read again by the publishing form.
 */
import { Hono } from 'hono'
import { serverPaths } from '@/page/recruit/serverPaths'
import { companies } from '../../world/companies'
import { positionCategories } from '../../world/positionCategories'
import { recruiterOf } from '../../world/recruit/recruiters'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

/** What the pages for the company and the title of a position ask. */
export const publishFields = new Hono<ApiEnv>().basePath('/web')

publishFields.get(`/${serverPaths.companySuggestions}`, c => {
  const { world, params } = c.var
  // Short and full name are joined before the search, so `chars` may match either of them.
  const found = [...companies(world).values()].filter(({ name, fullName }) =>
    `${name}${fullName}`.includes(params.chars ?? ''),
  )
  return ok(c, {
    suggestions: found.map(({ id, name }) => ({ text: name, cid: id, avatar: `/api/pictures/company/${id}.svg` })),
  })
})

/**
 * Steps down twice, into the groups and then their entries, so only third-level names are offered;
 * a level without `sub` adds nothing.
 */
const titles = positionCategories
  .flatMap(({ sub = [] }) => sub.flatMap(group => group.sub ?? []))
  .map(({ name }) => name)

publishFields.get(`/${serverPaths.titleSuggestions}`, c => {
  const found = titles.filter(name => name.includes(c.var.params.chars ?? ''))
  return ok(c, { suggestions: found.slice(0, 20).map(text => ({ text })) })
})

publishFields.post(`/${serverPaths.checkText}`, c => {
  if (c.var.params.infos?.includes('最好')) throw new ApiError(400, '名称里不能有夸大的词语')
  return ok(c)
})

publishFields.post(`/${serverPaths.applyHunter}`, c => {
  recruiterOf(c.var.world, c.var.member.id).isHunter = true
  return ok(c)
})

publishFields.get('/sdk/jobs/hunter/cancel', c => {
  recruiterOf(c.var.world, c.var.member.id).isHunter = false
  return ok(c)
})
