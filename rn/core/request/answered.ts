import { loginExpiredText } from '@/core/request/loginExpired'

/** For lists on the second request layer, where an expired login answers nothing: it must not pass for an empty list. */
export function answered<Reply>(reply: Reply | undefined): Reply {
  if (!reply) throw { msg: loginExpiredText, message: loginExpiredText }
  return reply
}
