import { AppConfig } from '@/core/config/AppConfig'
import { n_fetch } from '@/core/request/n_fetch'
import { isSeatLost } from '@/core/request/seatLost'

/**
 * Whether the recruiter still has a seat. A page of the workbench asks before it loads anew on a broadcast, which may
 * have come because there is none: its requests would lead home once more, and tell it to load anew again.
 */
export const hasSeat = () =>
  n_fetch(`${AppConfig.node}sdk/jobs/workbench/team_check`, { query: { client: 'app' } }).then(
    reply => !isSeatLost(reply),
    // Whatever is wrong, the page's own requests find it out too.
    () => true,
  )
