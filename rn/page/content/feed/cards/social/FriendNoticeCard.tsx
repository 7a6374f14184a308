/*
 * Shows a notice as a card: the headline with its icon, then the body with its button, inside
 * FriendFeedCardShell, which adds the frame and the talk. The notice is the store's styleData, and
 * both presses lead to openNotice, with different targets.
 */
import { observer } from 'mobx-react-lite'
import { usePageContext } from '@/core/page/PageContext'
import { FriendFeedCardShell } from '@/page/content/feed/cards/social/FriendFeedCardShell'
import { NoteLine } from '@/page/content/feed/cards/social/NoteLine'
import { NoticeBody } from '@/page/content/feed/cards/social/NoticeBody'
import { openNotice } from '@/page/content/feed/cards/social/openNotice'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import type { StoreCardProps } from '@/page/post/FeedCard'
import type { NoticeBlock } from '@/page/record/feed/socialBlocks'

/** A notice of what friends do, with a button. */
export const FriendNoticeCard = observer(function FriendNoticeCard(props: StoreCardProps<FeedCardStore<NoticeBlock>>) {
  const { ref, dataStore, idx, isSocial, isV6 } = props
  const context = usePageContext()
  const { data, styleData: notice } = dataStore
  // The card hands over the whole notice, the button only notice.button. The result of openNotice
  // is not used here, whereas NoticeCardV6 falls back on its store when the result is falsy.
  const onContainerPress = () => openNotice(context, notice)
  const onBtnPress = () => openNotice(context, notice.button)
  return (
    <FriendFeedCardShell {...{ ref, dataStore, idx, isSocial, isV6 }} onPress={onContainerPress}>
      <NoteLine feed={data} icon={notice.icon} title={notice.title} isHeadline />
      <NoticeBody notice={notice} onPressButton={onBtnPress} />
    </FriendFeedCardShell>
  )
})
