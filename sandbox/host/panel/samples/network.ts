import type { ScreenSamples } from '../screens'

export const samples: ScreenSamples = {}
