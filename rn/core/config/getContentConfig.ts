import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, number } from '@/core/record/values'
import { getGlobalConfig } from '@/core/storage/hostConfig'

const contentConfig = record({
  /** How long a stored feed stays fresh; 0 is for ever. */
  expand_list_cache: number,
  /** After how long in the background, or behind other pages, a list is refreshed. */
  foreground_refresh_interval: number,
  appear_refresh_interval: number,
  content_show_push_dialog: flag,
  publish: record({ gossip: record({ cmty_identity: value => value ?? undefined }) }),
})

/** What the deployment may set for feeds and posts. Times are in seconds. */
export interface ContentConfig extends Shaped<typeof contentConfig> {}

export const getContentConfig = () => getGlobalConfig('content').then(readAs(record({ data: contentConfig })))
