import { askHostAll, inTime } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { readUserV3, type UserV3 } from '@/core/member/UserV3'
import { ping_catch_error } from '@/core/tracking/ping'

/** The member's own record, or nothing when the host cannot give it. The tag names the caller in the failure's record. */
export async function getMyInfoPromise(tag = ''): Promise<UserV3 | undefined> {
  const [error, text] = (await inTime(askHostAll(KeltoNative.getMyInfo))) ?? []
  try {
    if (error) throw error
    return text === undefined ? undefined : readUserV3(JSON.parse(text || '{}'))
  } catch (e) {
    ping_catch_error({ e, error_from: `profile_utils ${tag}` })
    return undefined
  }
}
