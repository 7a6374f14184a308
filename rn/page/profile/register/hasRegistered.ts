import { fetch_timeout } from '@/core/request/fetch_timeout'
import { register } from '@/page/profile/register/registerHost'

const patience = 30_000

/** Hands over what the newcomer has entered. A host that says nothing for long has not taken it: he may try again. */
export async function hasRegistered(infos: object) {
  const answer = new Promise<{ result?: string }>(resolve => register({ infos }, resolve))
  const { result } = await fetch_timeout(answer, patience).catch(() => ({ result: undefined }))
  return result === 'ok'
}
