import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'

/** Of a title bar without the status bar above it. */
export const ROW_HEIGHT = 44

export const BAR_HEIGHT = STATUS_BAR_HEIGHT + ROW_HEIGHT
