import { openGuideCompleteUserInfo } from '@/core/navigation/openers/openGuideCompleteUserInfo'

// How far a member's card is filled in, by the server's code.

const complete = 1
const withoutBasicInfo = 110

export const needComplete = (status?: number) => Boolean(status) && status !== complete

export const isBasicInfoCompleted = (status?: number) => status !== withoutBasicInfo

/** Opens what completes the card. */
export function autojump(status?: number) {
  if (needComplete(status)) openGuideCompleteUserInfo({ from: 'autojump' })
}
