/*
 * Serves posts grouped by country, lists the countries, and stores which one a member picked. The
 * choice lives in chosenCountries, which update_overseas_country writes and the feed reads when a
 * request brings no country_id.
 */
import { Hono } from 'hono'
import { chosenCountries, countries } from '../../world/posts/overseas'
import { overseasPosts } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'
import { feedPage } from './feedEntries'

/** What members write from other countries. */
export const feedOverseas = new Hono<ApiEnv>().basePath('/open/feed/v6/overseas')

const named = countries.map(({ id, name }) => ({ id, name }))

feedOverseas.post('/feeds', c => {
  const { world, member, params } = c.var
  // A country_id in the request wins over the stored choice. With neither, Number(undefined) is
  // NaN, which is falsy, so posts of all countries are shown and no current_country is found.
  const id = Number(params.country_id ?? chosenCountries(world).get(member.id))
  const shown = id ? [overseasPosts(world).get(id) ?? []] : [...overseasPosts(world).values()]
  return ok(c, {
    ...feedPage(
      c,
      shown.flat().map(post => ({ post: post.id })),
    ),
    current_country: named.find(country => country.id === id),
    template_id: 4,
  })
})

feedOverseas.get('/overseas_country_list', c => ok(c, { data: named }))

feedOverseas.get('/update_overseas_country', c => {
  const { world, member, params } = c.var
  const country = countries.find(({ id }) => String(id) === params.country_id)
  if (!country) throw new ApiError(30404, '暂不支持这个国家')
  chosenCountries(world).set(member.id, country.id)
  return ok(c)
})
