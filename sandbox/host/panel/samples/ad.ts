/*
 * Titles and opening queries for the ad screens; the type demands an entry for each key of that
 * area's screens.
 */
import type { screens } from '@/page/ad/screens'
import { type ScreenSamples, screen } from '../ScreenSample'

export const samples: ScreenSamples<typeof screens> = {
  AdIncentiveVideo: screen('激励视频', 'id=skip'),
  MemberIncentiveVideo: screen('会员激励视频', 'id=guide_early&z=77'),
}
