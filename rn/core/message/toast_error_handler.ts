import { toast } from '@/core/message/toast'
import { err_to_msg } from '@/core/request/RequestError'
import { reportCaughtError } from '@/core/tracking/reportCaughtError'

/**
 * The usual end of a failed request: its text, shown to the member. A slip in the code says nothing about the request,
 * which the server may have agreed to: it is reported, and fails a test.
 */
export function toast_error_handler(error: unknown) {
  if (!isSlip(error)) return toast(typeof error === 'string' ? error : textOf(error))
  console.error(error)
  reportCaughtError('action', error)
}

/** What the engine throws by itself. A request that fails so has got words for the member. */
const isSlip = (error: unknown) =>
  (error instanceof TypeError || error instanceof ReferenceError || error instanceof RangeError) && !('msg' in error)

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
