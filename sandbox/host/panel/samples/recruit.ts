import type { screens } from '@/page/recruit/screens'
import type { ScreenSamples } from '../ScreenSample'

export const samples: ScreenSamples<typeof screens> = {}
