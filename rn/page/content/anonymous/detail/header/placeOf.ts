import { checkTrue } from '@/page/record/gossip/checkTrue'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** Where a post was written: those of a circle only tell the circle. */
export const placeOf = ({ ip_loc, circles }: Gossip) => (ip_loc && !checkTrue(circles) ? `发布于 ${ip_loc}` : undefined)
