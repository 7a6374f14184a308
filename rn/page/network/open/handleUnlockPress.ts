import { toast_error_handler } from '@/core/message/toast_error_handler'
import { readAs, record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { openMemberCentre } from '@/page/network/open/openMemberCentre'

interface Locked {
  uid2?: number | string
  /** The list in which the person was found. */
  tag_text?: string
  tag_type?: string
  /** What the member wanted to do. */
  click_type?: string
  fr?: string
}

const unlocked = record({ ret: number, trackable_token: text })

/**
 * Unlocks a person of a list. Answers the token with which the profile opens, false after the server has refused, which leads
 * to the member centre, or nothing when it could not be asked and the member has been told why.
 */
export async function handleUnlockPress({
  uid2 = '',
  tag_text = '',
  tag_type = '',
  click_type = '',
  fr,
}: Locked): Promise<string | false | undefined> {
  try {
    const query = { tag_type, tag_text, click_type, uid2 }
    const { ret, trackable_token = '' } = await kt_get('/contact/v5/rec/unlock_tag_page_user', query).then(
      readAs(unlocked),
    )
    if (ret === 0) return trackable_token
    openMemberCentre(fr)
    return false
  } catch (error) {
    toast_error_handler(error)
    return undefined
  }
}
