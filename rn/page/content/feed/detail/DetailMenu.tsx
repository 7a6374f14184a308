import { observer } from 'mobx-react-lite'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { DetailMenuSheet, type MenuChoice } from '@/page/content/feed/detail/DetailMenuSheet'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import type { Fid } from '@/page/post/actions/feedNews'
import { handleClickFunctionItem } from '@/page/post/actions/panelActions'
import { toChoice } from '@/page/post/bar/unwill/toChoice'
import { FeedUnwill } from '@/page/post/FeedUnwill'

interface Props {
  detailStore: FeedDetailStore
  /** Another number opens the menu once more. */
  opening: number
  /** The theme in which an administrator pins and marks the post. */
  theme_id?: Fid
  onShare: () => void
  onGift: () => void
}

/** Two entries are known by their codes: a gift, and a report. */
const gift = 198
const report = -1

/** Entries that the share panel of a list has too, as they are called there. */
const functions: Record<string, { text: string; anti?: boolean }> = {
  删除: { text: '删除' },
  举报: { text: '举报' },
  置顶: { text: '置顶' },
  取消置顶: { text: '置顶', anti: true },
  加精: { text: '加精' },
  取消加精: { text: '加精', anti: true },
}

/** What the member can do with the post. The server says what there is. */
const DetailMenu = observer(function DetailMenu({ detailStore, opening, theme_id, onShare, onGift }: Props) {
  const context = usePageContext()
  const { feed } = detailStore
  const { id: fid } = feed
  if (fid === undefined) return null
  const content = { content_id: fid, content_type: 1 }
  const actions: Record<string, () => void> = {
    分享: onShare,
    复制: () => KeltoNative.copy_text?.(feed.style1?.copy_text ?? feed.style1?.text ?? ''),
    收藏: detailStore.collectFeed,
    移除收藏: detailStore.cancelCollectFeed,
  }
  const choose = ({ unwill, toast }: MenuChoice) => {
    const { type } = unwill
    const text = type === report ? '举报' : (unwill.text ?? '')
    trackEvent('detail_page_menu_click', { action_type: type, ...content })
    if (type === gift) onGift()
    else if (Object.hasOwn(actions, text)) actions[text]?.()
    else if (functions[text]) handleClickFunctionItem({ item: functions[text], context, theme_id, feed })
    else FeedUnwill.dropItem({ feed, unwill: toChoice(unwill), toast })
  }
  return (
    <DetailMenuSheet
      opening={opening}
      getMenuOptions={detailStore.getMenuOptions}
      onShow={() => trackEvent('detail_page_menu_show', content)}
      onChoose={choose}
    />
  )
})

export default DetailMenu
