import type { screens } from '@/page/member/screens'
import type { ScreenSamples } from '../ScreenSample'

export const samples: ScreenSamples<typeof screens> = {}
