import type { AuthInfo } from '@/core/page/AuthInfo'
import type { HostLog } from '../HostLog'
import type { Switches } from '../Switches'
import type { Badges } from './Badges'
import type { Emit } from './broadcast'
import type { JobTabSigns } from './JobTabSigns'
import type { NativeSearch } from './NativeSearch'
import type { Overlays } from './Overlays'
import type { PageStack } from './PageStack'
import type { PublishQueue } from './PublishQueue'
import type { SearchSign } from './SearchSign'
import type { Sensors } from './Sensors'
import type { TabRefresh } from './TabRefresh'
import type { Workflows } from './Workflows'

/** What the host needs from where it runs. */
export interface Surroundings {
  /** Asks the demo API. Paths begin with `/web/` or `/open/`. */
  request: (path: string, init?: RequestInit) => Response | Promise<Response>
  /** Keeps texts for good. */
  storage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>
  switches: Switches
  log: HostLog
  /** Raises a device event in the app. */
  emit: Emit
}

/** What the methods work on. */
export interface HostParts extends Surroundings {
  pages: PageStack
  overlays: Overlays
  member: AuthInfo
  posts: PublishQueue
  badges: Badges
  sensors: Sensors
  refresh: TabRefresh
  search: SearchSign
  nativeSearch: NativeSearch
  jobTab: JobTabSigns
  workflows: Workflows
}
