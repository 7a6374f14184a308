import { getResourceUri } from '@/core/share/getResourceUri'
import picture from '@/resource/job/card/default.png'

/** Stands in for the sign of a company that has none, or whose own does not load. */
export const DEFAULT_CLOGO = getResourceUri({ url: picture })
