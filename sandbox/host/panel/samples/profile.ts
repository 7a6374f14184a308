import type { ScreenSamples } from '../screens'

export const samples: ScreenSamples = {
  ContactDetail: 'uid=1005&dstu=1005',
}
