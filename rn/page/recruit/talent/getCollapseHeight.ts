import { BAR_HEIGHT } from '@/components/bar/barHeight'
import type { AuthInfo } from '@/core/page/AuthInfo'

/** What the lists under the collapsed header of the recruiters' tab leave free at their top. */
export const getCollapseHeight = (_auth_info?: AuthInfo) => BAR_HEIGHT
