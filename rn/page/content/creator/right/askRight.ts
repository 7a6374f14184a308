/*
 * Loads and opens rights over two roads: the referral right has requests of its own, and other
 * rights share the plain ones. Both functions choose by the id, so a right is asked about and
 * opened on the same road.
 */
import { answered } from '@/core/request/answered'
import { getRightInfo } from '@/page/content/creator/api/creatorCenterApi'
import { getReferralStatus, openReferralService } from '@/page/content/creator/api/referralApi'
import { getRightCondition, openRight as openPlainRight } from '@/page/content/creator/api/rightApi'
import { type RightInfo, type RightState, rightInfo, rightState } from '@/page/content/creator/center/centerRecords'
import { rightIds } from '@/page/content/creator/level/rightIds'
import { readAnswer } from '@/page/content/creator/readAnswer'

interface Asked {
  businessType: number
  id: number
}

export interface AskedRight extends RightInfo, RightState {}

/** What a right is, and whether the member can open it. */
export async function askRight({ businessType, id }: Asked): Promise<AskedRight | undefined> {
  // The two requests run side by side, and if either fails, the whole fails.
  const [{ data: info }, { data: state }] = await Promise.all([
    getRightInfo(businessType, id).then(readAnswer(rightInfo)),
    id === rightIds.referral
      ? getReferralStatus(businessType).then(readAnswer(rightState))
      : getRightCondition({ business_type: businessType, right_id: id }).then(readAnswer(rightState)),
  ])
  // Without info there is no result, even if the state came. Where both have a field, the one from
  // the state wins.
  return info && { ...info, ...state }
}

export async function openRight({ businessType, id }: Asked) {
  const reply = await (id === rightIds.referral
    ? openReferralService(businessType)
    : openPlainRight({ business_type: businessType, right_id: id }))
  answered(reply)
}
