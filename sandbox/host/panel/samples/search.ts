import type { screens } from '@/page/search/screens'
import type { ScreenSamples } from '../ScreenSample'

export const samples: ScreenSamples<typeof screens> = {}
