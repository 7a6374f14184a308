import { askHost, inTime } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { UserV3 } from '@/core/member/UserV3'
import { record } from '@/core/record/record'
import { ping_catch_error } from '@/core/tracking/ping'

interface Answer {
  error: unknown
  text: string
}

/** The member's own record, or nothing when the host cannot give it. The tag names the caller in the failure's record. */
export async function getMyInfoPromise(tag = ''): Promise<UserV3 | undefined> {
  const { getMyInfo: ask } = KeltoNative
  const answer = await inTime(askHost<[], Answer>(ask && (answer => ask((error, text) => answer({ error, text })))))
  if (!answer) return undefined
  try {
    if (answer.error) throw answer.error
    return record({})(JSON.parse(answer.text || '{}'))
  } catch (e) {
    ping_catch_error({ e, error_from: `profile_utils ${tag}` })
    return undefined
  }
}
