import { Dimensions } from 'react-native'
import { vw375 } from '@/components/scale/design750'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'

export const DEVICE_WIDTH = Dimensions.get('window').width

/** On the wall. */
export const MEDAL_ITEM_WIDTH = DEVICE_WIDTH / 5

/** On its own page, where two beams fall on the medal from the upper corners. */
export const MEDAL_SIZE = vw375(170)
export const MEDAL_SHADOW_WIDTH = MEDAL_SIZE - 20
export const BAR_HEIGHT = (STATUS_BAR_HEIGHT || 0) + 48

const LIGHT_X_OVERFLOW = 29
const LIGHT_Y_OVERFLOW = 42
export const LIGHT_VISIBLE_WIDTH = (DEVICE_WIDTH + MEDAL_SIZE) / 2
export const LIGHT_VISIBLE_HEIGHT = BAR_HEIGHT + MEDAL_SIZE
export const LIGHT_WIDTH = LIGHT_VISIBLE_WIDTH + LIGHT_X_OVERFLOW
export const LIGHT_HEIGHT = LIGHT_VISIBLE_HEIGHT + LIGHT_Y_OVERFLOW

/** The ground of both pages. */
export const night = '#383A4C'
