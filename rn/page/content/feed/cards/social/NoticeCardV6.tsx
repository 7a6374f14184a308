/*
 * Shows a notice in the newer look, inside FriendFeedCardShell with isV6 and the look fixed here
 * and not taken from the props. A press on the card tries the notice's own target first and then
 * the store. The button opens notice.button, and the avatar has its own handler only when the
 * notice has a target.
 */
import { observer } from 'mobx-react-lite'
import { usePageContext } from '@/core/page/PageContext'
import { FriendFeedCardShell } from '@/page/content/feed/cards/social/FriendFeedCardShell'
import { NoteLine } from '@/page/content/feed/cards/social/NoteLine'
import { NoticeBody } from '@/page/content/feed/cards/social/NoticeBody'
import { openNotice } from '@/page/content/feed/cards/social/openNotice'
import type { PlainSocialCardStore } from '@/page/content/feed/cards/stores/PlainSocialCardStore'
import type { StoreCardProps } from '@/page/post/FeedCard'

interface Props extends StoreCardProps<PlainSocialCardStore> {
  /** The list hears of every press, that on the not-interested control too. */
  onPressCard?: () => void
}

/** The newer notice, which can be answered like a post. */
export const NoticeCardV6 = observer(function NoticeCardV6(props: Props) {
  const { ref, dataStore, idx, isSocial, onPressCard } = props
  const context = usePageContext()
  const { data, styleData: notice } = dataStore
  // onPressCard runs before anything is opened. The store's handler is a fallback: it runs only
  // when openNotice returns something falsy, so one press does not open two things.
  const press = () => {
    onPressCard?.()
    if (!openNotice(context, notice)) dataStore.onPressCard({ context, position: idx })
  }
  return (
    <FriendFeedCardShell {...{ ref, dataStore, idx, isSocial }} isV6 look="notice" onPress={press}>
      <NoteLine feed={data} icon={notice.icon} title={notice.title} isHeadline isV6 onPressUnwill={onPressCard} />
      <NoticeBody
        notice={notice}
        onPressButton={() => openNotice(context, notice.button)}
        onPressAvatar={notice.target ? () => dataStore.onAvatarClick({ context, position: idx }) : undefined}
      />
    </FriendFeedCardShell>
  )
})
