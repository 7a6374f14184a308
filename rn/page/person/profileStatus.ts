import { isProfessionValid } from '@/core/member/professionPath'
import type { UserV3 } from '@/core/member/UserV3'
import { openGuideCompleteUserInfo } from '@/core/navigation/openers/openGuideCompleteUserInfo'

// How far a member's card is filled in, by the server's code.

const complete = 1
const withoutBasicInfo = 110

/** What `needComplete` says of a card that still lacks the basic information. */
export const SHORT_CARD = 'short_card'

export const needComplete = (status?: number): boolean | typeof SHORT_CARD =>
  status === withoutBasicInfo ? SHORT_CARD : Boolean(status) && status !== complete

export const isBasicInfoCompleted = (status?: number) => status !== withoutBasicInfo

/** Whether the card lacks more than the photo. */
export const needCompleteCardExceptFigure = ({
  status,
  realname,
  profession2,
  profession,
  work_exp = [],
  education = [],
}: UserV3) =>
  Boolean(needComplete(status)) &&
  (!realname || !isProfessionValid(profession2, profession as never) || work_exp.length + education.length === 0)

/** Opens what completes the card. */
export function autojump(status?: number) {
  if (needComplete(status)) openGuideCompleteUserInfo({ from: 'autojump' })
}
