/*
 * Reads and changes the identity a member has in anonymous posts, and saves work and education
 * labels along with it. An update replaces the stored identity as a whole, carrying over what the
 * request leaves out. Labels are saved afterwards and report their own status, so too many of them
 * do not undo a new nickname.
 */
import { type Context, Hono } from 'hono'
import { readJson } from '@/core/host/Json'
import { identities, newIdentity } from '../../world/gossip/identities'
import { chooseLabels, type LabelKind } from '../../world/gossip/identityLabels'
import type { ApiEnv } from '../ApiEnv'
import { maskUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

/** Modules of the app that ask the server cannot run in it. */
const nicknameTaken = 30071

/** The name and the picture for anonymous posts. */
export const gossipIdentity = new Hono<ApiEnv>().basePath('/open/gossip/v3')

gossipIdentity.get('/get_community_identity_info', c => {
  const { world, member } = c.var
  const { nickname, avatar_url, isReviewed } = identities(world).get(member.id) ?? {}
  return ok(c, {
    gossip_info: { nickname: { nickname, status: isReviewed ? 2 : 1 }, avatar: { avatar_url, status: 1 } },
  })
})

gossipIdentity.post('/update_community_identity_info', c => {
  const { world, member, params } = c.var
  const all = identities(world)
  const { nickname, avatar_url, introduction } = params
  // The member's own entry is skipped, so sending the present nickname again does not count as
  // taken.
  const isTaken = [...all].some(([id, other]) => id !== member.id && other.nickname === nickname)
  if (nickname && isTaken) throw new ApiError(nicknameTaken, '本昵称已存在，请重新输入')
  const own = all.get(member.id) ?? newIdentity()
  // An empty nickname or avatar_url keeps the old value because of ||, while an empty introduction
  // clears it because of ??.
  all.set(member.id, {
    nickname: nickname || own.nickname,
    avatar_url: avatar_url || own.avatar_url,
    introduction: introduction ?? own.introduction,
    names: nickname ? [...own.names, nickname] : own.names,
    isReviewed: Boolean(nickname) || own.isReviewed,
  })
  return ok(c, {
    ...(avatar_url && { avatar_result: { status: 1, text: '头像已更新' } }),
    ...(params.profession_list && { profession_result: saveLabels(c, 'work', params.profession_list) }),
    ...(params.education_list && { education_result: saveLabels(c, 'edu', params.education_list) }),
  })
})

const mostLabels = { work: 4, edu: 1 }

function saveLabels({ var: { world, member } }: Context<ApiEnv>, kind: LabelKind, list: string) {
  // Entries with a falsy status are dropped before the limit is checked: five work labels, one of
  // them with status 0, leave four ids and still fit.
  const ids = readJson<{ id: number; status: number }[]>(list, []).flatMap(({ id, status }) => (status ? id : []))
  if (ids.length > mostLabels[kind]) return { status: 0 }
  chooseLabels(world, member.id, kind, ids)
  return { status: 1 }
}

gossipIdentity.get('/random_avatars', c => ok(c, { avatars: [1, 2, 3, 4, 5, 6].map(seed => maskUrl(seed * 17)) }))
