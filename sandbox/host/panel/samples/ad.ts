import type { ScreenSamples } from '../screens'

export const samples: ScreenSamples = {
  AdIncentiveVideo: 'id=skip',
  MemberIncentiveVideo: 'id=guide_early&z=77',
}
