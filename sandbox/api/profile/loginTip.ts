import type { Context } from 'hono'
import { memberSettings } from '../../world/memberSettings'
import { seeded } from '../../world/seeded'
import type { ApiEnv } from '../ApiEnv'

/** When somebody was here last, in words; nothing of who hides it, or was away for more seconds than asked. */
export function loginTip({ var: { world, member } }: Context<ApiEnv>, id: number, time_limit: number) {
  const settings = memberSettings(world)
  // Who does not want to see it of others is not told.
  if (!settings.get(member.id)?.show_online_time || settings.get(id)?.hide_online_time) return undefined

  // Most have been here lately.
  const hours = Math.floor(seeded(id)() ** 3 * 200)
  if (hours * 3600 > time_limit) return undefined
  return hours < 1 ? '刚刚来过' : hours < 24 ? `${hours}小时前来过` : `${Math.floor(hours / 24)}天前来过`
}
