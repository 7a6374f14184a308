/*
 * Runs the share panel of an article: it gathers the entries, shows them through the panel's ref
 * and carries out the one that is pressed. An entry is either an action on the article, such as
 * deleting or collecting, or a channel to share to. The page must attach the returned ref to the
 * panel, or showing it does nothing.
 */
import { useRef } from 'react'
import { readRecord } from '@/core/events/formatData'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { Channels } from '@/core/share/ShareConfig'
import type { ArticleFeed } from '@/page/content/article/ArticleFeed'
import type { ArticleActions } from '@/page/content/article/store/articleActions'
import { articleStore } from '@/page/content/article/store/articleStore'
import { ContentShareHelper, ContentSharePanelData } from '@/page/post/actions/contentShare'
import type { PanelEntry } from '@/page/post/actions/panelEntries'
import { cannotShare } from '@/page/post/actions/shareInfo'
import type { ContentSharePanelHandle } from '@/page/post/bar/share/ContentSharePanel'

/** The share panel of an article, which also holds what else can be done with it. */
export function useArticleShare(feed: ArticleFeed, actions: ArticleActions) {
  const context = usePageContext()
  const { get } = articleStore(context)
  const panel = useRef<ContentSharePanelHandle>(null)

  // The channel and operation come from the pressed entry, everything else from the article and
  // its page.
  const share = ({ share_channel, operation_id }: PanelEntry) =>
    ContentShareHelper.ContentShare({
      id: feed.id,
      efid: feed.efid,
      share_channel,
      share_type: 'feed',
      context,
      operation_id,
      // An empty result means that nothing could be shared, and the reader is told so. The article
      // is marked as spread just when the state is set and the channel is KeltoFeed; Number() lets
      // the channel arrive as a string.
      share_callback(shared) {
        if (!shared) return toast(cannotShare)
        const { state, channel } = readRecord(shared)
        if (state && Number(channel) === Channels.KeltoFeed) actions.setSpreadStatus(1)
      },
    })

  // Nothing is deleted until the second button is pressed.
  const askToDelete = () =>
    showDialog('', '确定删除这篇专栏？', [
      { text: '取消', style: 'cancel' },
      { text: '确定', onPress: actions.deleteColumn },
    ])

  return {
    panel,
    /** From the share button only the link can be copied; all else stands behind the one with the dots. */
    async showSharePanel(click_source: 'more' | 'share') {
      const pingParam = { pre_src_page: context.src_page }
      // Read from the store at the moment of pressing, so an article collected since the last
      // drawing gets the right entry.
      const { collected } = get('data') ?? {}
      const rows = await ContentSharePanelData.getShareData({ feed, collected, pingParam })
      const function_options =
        click_source === 'share'
          ? rows.function_options.filter(({ share_channel }) => share_channel === Channels.CopyLink)
          : rows.function_options
      // The rows are awaited, and the panel may have gone by then, hence the optional call. The
      // other rows pass through unfiltered.
      panel.current?.show({ ...rows, function_options })
    },
    onPressItem(item: PanelEntry) {
      // The keys are the visible texts of the entries and must match them exactly. An entry whose
      // text is not found here is treated as a share channel.
      const own: Record<string, (() => unknown) | undefined> = {
        删除: askToDelete,
        举报: actions.complain,
        收藏: actions.collect,
      }
      const act = own[item.text] ?? (() => share(item))
      act()
    },
  }
}
