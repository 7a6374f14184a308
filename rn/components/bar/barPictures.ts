import { getResourceUri } from '@/core/share/getResourceUri'
import back from '@/resource/kit/bar/back.png'
import close from '@/resource/kit/bar/close.png'

/** The pictures for the round buttons, by address as callers hand them on. */
export const NAVI_BAR_V6_LEFT_BACK_ARROW_ICON_URL = getResourceUri({ url: back })
export const NAVI_BAR_V6_LEFT_CLOSE_ICON_URL = getResourceUri({ url: close })
