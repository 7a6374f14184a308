/*
 * Shows the share panel for one post or one anonymous post and passes on what the member picks.
 * The card comes with the page's request data, and the route gives its type and id, which suffice
 * when there is no card. The panel opens once after the first render. A choice first brings the
 * copied card up to date with news broadcast since it was made, then goes out as an event with the
 * context that a share needs.
 */
import { useEffect, useRef, useState } from 'react'
import { type Json, readJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useShareAnswers } from '@/page/content/feed/useShareAnswers'
import { GossipShareBoard } from '@/page/content/gossip/share/GossipShareBoard'
import { feedActionChanged } from '@/page/post/actions/feedBroadcasts'
import { gossipActionChanged } from '@/page/post/actions/gossipBroadcasts'
import { viewerOpenedAt } from '@/page/post/actions/openImage'
import type { PanelEntry } from '@/page/post/actions/panelEntries'
import { functionItemChosen, shareChannelChosen, sharePanelData } from '@/page/post/actions/sharePanelChoices'
import { ContentSharePanel, type ContentSharePanelHandle } from '@/page/post/bar/share/ContentSharePanel'
import type { SharePanelRow } from '@/page/post/bar/share/ShareBoard'
import { applyFeedChange } from '@/page/record/feed/FeedChange'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { applyGossipChange } from '@/page/record/gossip/GossipChange'

const route = record({ type: text, id: text, from: text })

/** The share panel above a page of cards, or above the host's picture viewer. The page below does what was chosen. */
export default function ContentSharePanelPage() {
  const { react_id, auth_info, req, crt } = usePageContext()
  // Read once and kept, so that later renders work on the same card objects.
  const [data] = useState(() => sharePanelData(req.data) ?? {})
  const { type, id, from } = useRoute(route)
  // Just one of gossip and feed is set. Any type other than 'gossip' counts as a feed, and a
  // missing card becomes a bare { id }.
  const gossip: Gossip | undefined = type === 'gossip' ? (data.gossip ?? { id }) : undefined
  const feed: FeedItem | undefined = gossip ? undefined : (data.feed ?? { id })
  // A page that nobody waits for answers itself.
  useShareAnswers()

  const panel = useRef<ContentSharePanelHandle>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: it opens once
  useEffect(() => {
    // The parameters arrive as JSON text, with an empty object as the fallback.
    const pingParam = readJson<object>(data.trackParams as Json<object>, {})
    // What colleagues write is not offered to the rest of the app.
    const page = gossip?.gossip_category === 1 ? 'company_circle' : undefined
    panel.current?.show(gossip ? GossipShareBoard.getShareData({ gossip, page, pingParam }) : pingParam)
  }, [])

  const announce = (item: PanelEntry, row: SharePanelRow) => {
    // The member may have liked the post since this copy of it was made.
    const copiedAt = from === 'img_browser' ? viewerOpenedAt() : crt
    // News is asked for from the time of the copy on: the opening of the picture viewer if the
    // panel lies above it, or else the creation of this page. With 3 likes in the copy and one
    // given in the viewer, the share goes out with 4.
    const feedNews = feed?.id !== undefined && feedActionChanged.newsOf(feed.id, copiedAt)
    if (feedNews) applyFeedChange(feed, feedNews)
    const gossipNews = gossip?.id !== undefined && gossipActionChanged.newsOf(gossip.id, copiedAt)
    if (gossipNews) applyGossipChange(gossip, gossipNews)

    // The page that opened the panel may have put its id into the data. Without it, this page
    // names itself.
    const { page_id = react_id } = data
    // Of auth_info only the version goes along, because this object is broadcast and must not
    // carry the access token.
    const share_menus_context = {
      react_id,
      auth_info: { version: auth_info.version },
      req: { ...req, data: { ...data, page_id, feed, gossip } },
    }
    // Channels and the other rows, such as deleting, are heard as two different events.
    const chosen = row === 'share' ? shareChannelChosen : functionItemChosen
    chosen.send({ id: feed?.id ?? gossip?.id, item, share_menus_context })
  }
  return (
    <ContentSharePanel
      ref={panel}
      feed={feed}
      onPressItem={announce}
      onDismiss={() => KeltoNative.close2({ react_id, animation_disabled: true })}
    />
  )
}
