/*
 * Carries out what a member chooses for a post, either in the host's share sheet or in the app's
 * own share panel. Shares are recorded and then handed to the host helpers, with an `operation_id`
 * that goes into both. Other panel entries are looked up by their text and collect, report,
 * delete, pin or feature the post. Where this code sends the broadcast itself, it does so after
 * the request has succeeded, so a refusal leaves other pages as they were.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import type { Channel } from '@/core/share/ShareConfig'
import { logSchema, logV2 } from '@/core/tracking/pingUrls'
import { gte } from '@/core/version/gte'
import { collectFeed } from '@/page/post/actions/collectFeed'
import { FEED_SHARE_PANEL_SELECT } from '@/page/post/actions/contentShare'
import { deletedText, deleteOnlineFeed } from '@/page/post/actions/deleteOnlineFeed'
import {
  type Fid,
  sendFeedDeleteBroadcast,
  sendFeedEliteBroadcast,
  sendFeedTopingBroadcast,
} from '@/page/post/actions/feedNews'
import { fetchOperateFeed } from '@/page/post/actions/feedRequests'
import { feedSharePanelPing, shareChannel, shareUsePannel } from '@/page/post/actions/hostShare'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { generateFeedHash } from '@/page/record/feed/getItemKey'

/** The channels of the host's sheet, with the bit that leaves each out. */
const sheetChannels = [
  ['feed', 1],
  ['im', 2],
  ['wxfriend', 8],
  ['wxtimeline', 16],
  ['qq', 32],
  ['copy', 4],
] as const

interface SheetOpening {
  context: PageContextValue
  feed: FeedItem
  onFinish?: (shared: unknown) => void
}

/** Shares a post through the host's own sheet. */
export function fetchShare({ context, feed, onFinish }: SheetOpening) {
  const { id, config, style1 } = feed
  const { icon, desc, title } = style1?.header ?? {}
  // A bit mask of channels to leave out; 0 keeps all six. With 6, which is 2 + 4, `im` and `copy`
  // are dropped and the other four stay in their order.
  const left = config?.exclude_share_channel ?? 0
  // Made once per opening and given to both the ping and the sheet, so that the two can be
  // matched.
  const operation_id = generateFeedHash()

  feedSharePanelPing({ operation_id, id, category: 1 })
  shareUsePannel({
    context,
    channels: sheetChannels.flatMap(([word, bit]) => (left & bit ? [] : word)),
    pannelText: '分享实名动态到：',
    shareType: 1,
    shareInfo: { id, feed },
    operation_id,
    shareConfig: {
      share_to_feed_status: '0',
      share_to_feed_callback: 'true',
      native_object_data: {
        type: 'feed',
        data: {
          ftype: 6,
          id,
          main: {
            u: { avatar: icon, career: desc, name: title },
            pics: style1?.imgs ?? [],
            file: icon,
            text: style1?.text,
          },
        },
      },
      config_url: AppConfig.online_url,
    },
    shareFinishCallback: shared => onFinish?.(shared),
  })
}

interface ShareChoice {
  item: { share_channel: Channel; share_pings?: string[] }
  operation_id?: number | string
  context: PageContextValue
  onSharePanelFinish?: (shared: unknown) => void
  /** The page of the panel. */
  share_menus_context: { react_id: string }
  id: Fid
  /** Given where its shares are to be counted. */
  feed?: FeedItem
}

/** A channel was chosen in the share panel. */
export function handleClickShareItem({ item, operation_id, context, share_menus_context, ...share }: ShareChoice) {
  const { share_channel, share_pings } = item
  const { id, feed } = share
  // An entry's own pings replace the panel's record, so a choice is not logged both ways. An empty
  // list still counts as given.
  if (share_pings) logSchema(share_menus_context, share_pings)
  else logV2(share_menus_context, FEED_SHARE_PANEL_SELECT, { operation_id, click: share_channel })
  // Older apps share from the panel's page, which is still open then.
  const sharer = gte(context.auth_info.version, '5.2.50') ? context : share_menus_context
  shareChannel({
    shareInfo: { context: sharer, share_channel, id, feed },
    shareType: 1,
    rnPanel: true,
    operation_id,
    shareFinishCallback: shared => share.onSharePanelFinish?.(shared),
  })
}

interface FunctionChoice {
  item: { text: string; anti?: boolean | number }
  context: PageContextValue
  theme_id?: Fid
  feed: FeedItem
  /** The page shows nothing but this post, and closes when that is deleted. */
  delete_auto_close?: boolean
}

/** Any other entry of the panel was chosen: it is known by its text. */
export function handleClickFunctionItem({ item, context, theme_id, feed, delete_auto_close = true }: FunctionChoice) {
  const { text, anti } = item
  const { id: fid, hash } = feed
  if (fid === undefined) return

  // `tell` runs only once the request has succeeded. A failure ends in a toast and no broadcast.
  const administer = async (action: string, tell: (done: { fid: Fid; theme_id: Fid; action: string }) => void) => {
    try {
      // `auth_info` is spread last, so its fields win over any of the same name before it.
      await fetchOperateFeed({ fid, theme_id, action, ...context.auth_info })
      tell({ fid, theme_id: theme_id ?? '', action })
    } catch (error) {
      toast_error_handler(error)
    }
  }

  // The keys have to match the `text` of the panel entries exactly. An entry that undoes something
  // keeps its plain text and sets `anti`: 收藏 with `anti` 1 takes the post out of the collection,
  // whereas 移除收藏 would match nothing.
  const actions: Record<string, () => void> = {
    收藏: () => collectFeed(fid, !anti),
    删除: () => confirmDeletion({ context, fid, hash, delete_auto_close }),
    举报: () => openSchema(context, `vornkelto://complain?type=3&complain_id=${fid}`),
    置顶: () =>
      administer(anti ? 'cancel_topping' : 'topping', done =>
        sendFeedTopingBroadcast({ ...done, feed_text: feed.style1?.text }),
      ),
    加精: () => administer(anti ? 'delete_hq' : 'add_hq', done => sendFeedEliteBroadcast({ ...done, feed })),
  }
  // Looks at own keys only, so a text that happens to name an inherited member, such as
  // `toString`, runs nothing. Unknown texts are ignored silently.
  if (Object.hasOwn(actions, text)) actions[text]?.()
}

interface Deletion {
  context: PageContextValue
  fid: Fid
  hash: FeedItem['hash']
  delete_auto_close: boolean
}

/**
 * Cancelling has no handler, so nothing is requested until the second button is pressed.
 */
const confirmDeletion = (deletion: Deletion) =>
  showDialog('', '确认要删除吗？', [{ text: '取消' }, { text: '确定', onPress: () => deleteNow(deletion) }])

/**
 * The order matters: a broadcast sent before the server agreed would tell pages of a deletion that
 * may still be refused.
 */
async function deleteNow(deletion: Deletion) {
  try {
    await deleteOnlineFeed(deletion)
    sendFeedDeleteBroadcast(deletion)
    // A page that closes has said so itself.
    if (!deletion.delete_auto_close) toast(deletedText)
  } catch {
    // The request has shown why, and the post stays.
  }
}
