import { KeltoNative } from '@/core/host/KeltoNative'
import type { UserV3 } from '@/core/member/UserV3'
import { ping_catch_error } from '@/core/tracking/ping'

/** The member's own record, or nothing when the host cannot give it. The tag names the caller in the failure's record. */
export async function getMyInfoPromise(tag = ''): Promise<UserV3 | undefined> {
  const { getMyInfo } = KeltoNative
  if (!getMyInfo) return undefined
  try {
    const text = await new Promise<string>((resolve, reject) => {
      getMyInfo((error, text) => (error ? reject(error) : resolve(text)))
    })
    return JSON.parse(text || '{}')
  } catch (e) {
    ping_catch_error({ e, error_from: `profile_utils ${tag}` })
    return undefined
  }
}
