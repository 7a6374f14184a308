import { toast_error_handler } from '@/core/message/toast_error_handler'
import { readAs, record } from '@/core/record/record'
import { asItCame, flag, number, text } from '@/core/record/values'
import { ktGet, ktPost } from '@/core/request/ktRequest'

const path = 'go_gossip_zephrin/external/v2/'

const blessing = record({
  data: record({
    limit_reached: flag,
    limit_message: text,
    injected_value: number,
    injected_records: asItCame<unknown>(),
  }),
})

interface ReportResult {
  success: boolean
  /** The member has given this wish all that one may give in a day. */
  limitReached: boolean
  /** Says so. */
  message?: string
  /** What all members have given. */
  injected_value?: number
  injectedRecords?: unknown
}

const failed: ReportResult = { success: false, limitReached: false }

/** Adds to what members wish the author. Never fails: the member has then read why. */
export async function reportWishScoreService(
  gid: string,
  assist_value: number,
  isIntern = false,
): Promise<ReportResult> {
  const params = { gid, assist_value }
  try {
    const reply = await (isIntern
      ? ktPost(`${path}intern/assist_wish_card`, params)
      : ktGet(`${path}assist_wish_card`, params))
    // The login has expired.
    if (!reply) return failed
    const { limit_reached, limit_message, injected_value, injected_records } = readAs(blessing)(reply).data ?? {}
    if (!limit_reached) return { success: true, limitReached: false, injectedRecords: injected_records, injected_value }
    const message = limit_message || '每人每天对同一个愿望最多贡献100个祝福值，快邀请好友来助力'
    return { success: true, limitReached: true, message, injected_value }
  } catch (error) {
    toast_error_handler(error)
    return failed
  }
}

/** For callers who name it: what the member has given to a wish today. */
export const getTodayAddedScoreService = (gid: string, isIntern = false) =>
  ktGet(`${path}${isIntern ? 'intern/' : ''}get_user_today_assist_value`, { gid })
