import { toast_error_handler } from '@/core/message/toast_error_handler'
import { fetch_timeout } from '@/core/request/fetch_timeout'
import { register } from '@/page/profile/register/registerHost'

const patience = 30_000

/**
 * Hands over what the newcomer has entered. The host tells why it refuses. One that says nothing for long has not taken
 * it: he may try again.
 */
export async function hasRegistered(infos: object) {
  const answer = new Promise<{ result?: string }>(resolve => register({ infos }, resolve))
  try {
    const { result } = await fetch_timeout(answer, patience)
    return result === 'ok'
  } catch (error) {
    toast_error_handler(error)
    return false
  }
}
