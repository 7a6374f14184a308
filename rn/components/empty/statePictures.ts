import { getResourceUri } from '@/core/share/getResourceUri'
import blocked from '@/resource/kit/state/blocked.png'
import box from '@/resource/kit/state/box.png'
import expired from '@/resource/kit/state/expired.png'
import nobody from '@/resource/kit/state/nobody.png'
import noData from '@/resource/kit/state/noData.png'
import nothing from '@/resource/kit/state/nothing.png'
import quiet from '@/resource/kit/state/quiet.png'

/** Nothing here: a list without results, no recommendations. */
export const EMPTY_STATE_IMAGE_1 = getResourceUri({ url: nothing })
/** No longer valid, such as a job that has expired. */
export const EMPTY_STATE_IMAGE_2 = getResourceUri({ url: expired })
export const EMPTY_STATE_IMAGE_3 = getResourceUri({ url: box })
/** Nobody found. */
export const EMPTY_STATE_IMAGE_4 = getResourceUri({ url: nobody })
/** Friends have not posted yet. */
export const EMPTY_STATE_IMAGE_5 = getResourceUri({ url: quiet })
/** A list without rows, above all one of jobs. */
export const NO_DATA_IMAGE = getResourceUri({ url: noData })
/** Blocked or hidden content. */
export const BLOCK_STATE_IMAGE_1 = getResourceUri({ url: blocked })
