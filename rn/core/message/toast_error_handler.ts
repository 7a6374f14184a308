import { toast } from '@/core/message/toast'
import { err_to_msg } from '@/core/request/RequestError'
import { reportSlip } from '@/core/tracking/reportSlip'

/** The usual end of a failed request: its text, or else the fallback, is shown to the member. A slip is only reported. */
export function toast_error_handler(error: unknown, fallback?: string) {
  if (!reportSlip(error)) toast(textOf(error, fallback))
}

/** What an error calls `msg` is for the member, whatever else it says. */
function textOf(error: unknown, fallback?: string) {
  const { msg, responseText } = Object(error) as { msg?: string; responseText?: string }
  return err_to_msg(msg ? { msg, responseText } : error, fallback)
}

/** The same for a chain that is to stay failed. */
export function toast_error_handler_with_throw(error: unknown): never {
  toast_error_handler(error)
  throw error
}
