import { AppConfig } from '@/core/config/AppConfig'
import { showProgressUntil } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { get } from '@/core/request/formPost'
import type { Reply } from '@/core/request/Reply'
import { parse_json, parse_json_info2 } from '@/core/request/readReply'
import { appendParams } from '@/core/util/urls'

type Id = string | number
/** `kind` is always "contact", and for older apps. */
type Change = (login: object, target: Id | undefined, kind: string, onDone?: (reply: Reply) => void) => Promise<void>

const ask = (path: string, params: object) => get(appendParams(`${AppConfig.node}sdk/profile/${path}`, params))

const change =
  (path: string, done: string, progress?: string): Change =>
  async (login, target, _kind, onDone) => {
    const request = ask(`collect/contact/${path}`, { target, ...login }).then(parse_json)
    try {
      const reply = await (progress ? showProgressUntil(progress, request) : request)
      // Nothing comes back when the login has expired.
      if (!reply) return
      toast(done)
      onDone?.(reply)
    } catch (error) {
      toast_error_handler(error)
    }
  }

/** Puts a member into the own collection of people, or takes him out. */
export const collect = change('add', '收藏成功', '收藏中...')
export const uncollect = change('remove', '移出成功', '移出收藏中...')
export const uncollectV1 = change('remove', '已取消收藏')

/** The server counts how often the hint was shown. */
const timesHinted = (login: object, u2?: Id) =>
  ask('get_guide_collect_tip_number', { u2, ...login })
    .then(parse_json_info2<{ cacheArrNumber?: unknown }>)
    .then(reply => (Array.isArray(reply?.cacheArrNumber) ? reply.cacheArrNumber.length : 3))
    .catch(() => 3)

/** The same as `collect`. The first times it says where the collection is. */
export const collectV1: Change = async (login, target, _kind, onDone) => {
  const request = ask('collect/contact/add', { target, ...login }).then(parse_json_info2)
  const hinted = timesHinted(login, target)
  try {
    const reply = await request
    if (!reply) return
    toast((await hinted) < 3 ? '收藏成功\n可在“人脉-收藏人脉”查看' : '收藏成功')
    ask('set_guide_collect_tip_number', { u2: target, ...login }).catch(() => {})
    onDone?.(reply)
  } catch (error) {
    toast_error_handler(error)
  }
}
