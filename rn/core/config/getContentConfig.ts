import { getGlobalConfig } from '@/core/storage/hostConfig'

/** What the deployment may set for feeds and posts. Times are in seconds. */
export interface ContentConfig {
  /** How long a stored feed stays fresh; 0 is for ever. */
  expand_list_cache?: number
  /** After how long in the background, or behind other pages, a list is refreshed. */
  foreground_refresh_interval?: number
  appear_refresh_interval?: number
  content_show_push_dialog?: unknown
  publish?: { gossip?: { cmty_identity?: unknown } }
}

export const getContentConfig = () => getGlobalConfig<ContentConfig>('content')
