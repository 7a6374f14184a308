import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, number, text } from '@/core/record/values'
import type { Channel } from '@/core/share/ShareConfig'
import { feedItem } from '@/page/record/feed/FeedItem'
import { pings } from '@/page/record/feed/pings'
import { gossip } from '@/page/record/gossip/Gossip'

/** What the page of the share panel is opened with. */
export const sharePanelData = record({
  /** The `react_id` of the page that opened it. */
  page_id: id,
  feed: feedItem,
  gossip,
  /** A JSON text for the tracking records. */
  trackParams: text,
  /** The comment that is shared, where it is one. */
  data: asItCame<object | undefined>(),
})

const choice = record(
  {
    /** Of the content. */
    id,
    item: record(
      { text, share_channel: number as Shape<Channel>, anti: flag, operation_id: id, share_pings: pings },
      'text',
      'share_channel',
    ),
    share_menus_context: record(
      {
        /** Of the panel's own page. */
        react_id: text,
        auth_info: record({ version: text }),
        req: record({ data: sharePanelData }),
      },
      'react_id',
    ),
  },
  'item',
  'share_menus_context',
)

export interface SharePanelChoice extends Shaped<typeof choice> {}

// The panel is a page of its own. What was chosen there is done by the page that opened it.

export const shareChannelChosen = broadcastOf({ tag: 'click_share_channel', data: choice })
export const functionItemChosen = broadcastOf({ tag: 'click_function_item', data: choice })
