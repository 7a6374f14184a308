import { deviceW } from '@/components/scale/base375'

const grown = (size: number) => Math.floor((size * deviceW) / 375)

/** How high a panel is that grows with the window, and how far above its end it stands. */
export const jobWindowSizes = { height: grown(217), bottom: grown(75) }
