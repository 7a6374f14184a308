import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'

/** Shows the message, when there is one, and closes the page: at once, or after the delay. */
export function goBack(react_id: string, delay = 0, message = '') {
  if (message) toast(message)
  const close = () => KeltoNative.close2({ react_id })
  if (delay > 0) setTimeout(close, delay)
  else close()
}
