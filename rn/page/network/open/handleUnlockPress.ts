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

/** Asks the server to unlock a person. `ret` 0 says that it has, and the token opens the profile. */
export const unlockTagPageUser = ({ tag_type = '', tag_text = '', click_type = '', uid2 = '' }: Locked) =>
  kt_get('/contact/v5/rec/unlock_tag_page_user', { tag_type, tag_text, click_type, uid2 }).then(readAs(unlocked))

/**
 * Unlocks a person of a list. Answers the token with which the profile opens, false after the server has refused, which leads
 * to the member centre, or nothing when it could not be asked and the member has been told why.
 */
export async function handleUnlockPress({ fr, ...person }: Locked): Promise<string | false | undefined> {
  try {
    const { ret, trackable_token = '' } = await unlockTagPageUser(person)
    if (ret === 0) return trackable_token
    openMemberCentre(fr)
    return false
  } catch (error) {
    toast_error_handler(error)
    return undefined
  }
}
