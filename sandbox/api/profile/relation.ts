/*
 * Answers what links the viewer to another member: whether he follows him, which requests are open
 * between them, and the tags for their common friends. The two routes for the other person differ
 * in how he is named, by the id in the path or by what viewedPerson finds without one, and then
 * share answerOther.
 */
import { type Context, Hono } from 'hono'
import { levelRequests } from '../../world/friendLevels'
import { friendRequests } from '../../world/friendRequests'
import { cued } from '../../world/posts/cued'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { countCommonFriends, distance, viewedPerson } from './basic'

/** What the viewer and the member have asked one another. */
function answerOther(c: Context<ApiEnv>, id?: string) {
  const { world, member } = c.var
  const person = viewedPerson(c, id)
  // The key puts the asker first, so swapping the arguments asks for the opposite direction. Once
  // the distance is 1 the request is left out, even if it is still stored.
  const asked = (one: number, other: number) => {
    const request = friendRequests(world).get(`${one} ${other}`)
    return request && distance(c, person.id) > 1 ? { id: request } : undefined
  }
  const wantsCloser = (one: number, other: number) => {
    // The empty object stands in when there is no request, so that taking it apart does not throw.
    // Such requests count only at distance 1, where asked gives nothing.
    const { id, lv } = levelRequests(world).get(`${one} ${other}`) ?? {}
    return id && distance(c, person.id) === 1 ? { id, extra: { lv } } : undefined
  }
  return ok(c, {
    data: {
      is_follow: cued(world, member.id).has(person.id),
      extro_info: {
        frMeWantHe: asked(member.id, person.id),
        frHeWantMe: asked(person.id, member.id),
        frMeChgHe: wantsCloser(member.id, person.id),
        frHeChgMe: wantsCloser(person.id, member.id),
      },
    },
  })
}

export const otherByToken = new Hono<ApiEnv>().basePath('/web/profile/other')
otherByToken.get('/', c => answerOther(c))

export const otherById = new Hono<ApiEnv>().basePath('/web/contact/other')
otherById.get('/:id', c => answerOther(c, c.req.param('id')))

const tags = ['同城', '校友', '做过同一个行业', '都关注数据', '常在深夜发帖']

export const commonFriends = new Hono<ApiEnv>().basePath('/web/sdk/network/get_common_friend_tags')
commonFriends.get('/', c => {
  const person = viewedPerson(c, c.var.params.u2)
  const cmf = countCommonFriends(c, person.id)
  // With 2 common friends the first two tags go out; with 7, all five do, while cmf still says 7.
  return ok(c, { tags: tags.slice(0, cmf), cmf })
})
