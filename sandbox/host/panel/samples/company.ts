import type { screens } from '@/page/company/screens'
import type { ScreenSamples } from '../ScreenSample'

export const samples: ScreenSamples<typeof screens> = {}
