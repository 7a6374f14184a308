/*
 * Tells whether the member can write to somebody directly, with a greeting that names both of them
 * and the number of tickets at hand.
 */
import { Hono } from 'hono'
import { ticketsOf } from '../../world/directMessages'
import { closedTo } from '../../world/friendRequests'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

export const directChatApi = new Hono<ApiEnv>().basePath('/open/contact/v4/direct_chat_data')

directChatApi.get('/', c => {
  const { world, member, params } = c.var
  const asked = people(world).get(Number(params.u2))
  if (!asked) throw new ApiError(404, '该用户不存在')
  // A person who is closed to others still gets a full answer, with `can_dc_chat` at 0; only an
  // unknown id is an error.
  return ok(c, {
    can_dc_chat: closedTo(world).has(asked.id) ? 0 : 1,
    greet: {
      last_greet: '',
      templates: [{ content: `${asked.name}你好，我是${member.name}，想和你聊聊。`, is_selected: 1 }],
    },
    recruiter_dc_info: { today_free_left: ticketsOf(world, member.id) },
  })
})
