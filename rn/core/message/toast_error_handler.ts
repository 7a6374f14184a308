import { toast } from '@/core/message/toast'
import { err_to_msg } from '@/core/request/RequestError'

/** The usual end of a failed request: its text, shown to the member. */
export const toast_error_handler = (error: unknown) => toast(typeof error === 'string' ? error : textOf(error))

/** What an error calls `msg` is for the member, whatever else it says. */
function textOf(error: unknown) {
  const { msg, responseText } = Object(error) as { msg?: string; responseText?: string }
  return err_to_msg(msg ? { msg, responseText } : error)
}

/** The same for a chain that is to stay failed. */
export function toast_error_handler_with_throw(error: unknown): never {
  toast_error_handler(error)
  throw error
}
