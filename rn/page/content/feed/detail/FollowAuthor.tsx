/*
 * Draws a follow button for the author when the card's header brings a `cue_button` and no label
 * icon, and sends each press through `followAuthor`.
 */
import { observer } from 'mobx-react-lite'
import { FollowButtonView } from '@/components/button/FollowButtonView'
import { useCardItem } from '@/page/content/feed/cards/post/useCardItem'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'

interface Props {
  detailStore: Pick<FeedDetailStore, 'feed' | 'authorId' | 'followAuthor'>
}

/** Follows who wrote the post. A mark beside the author leaves no room for it. */
export const FollowAuthor = observer(function FollowAuthor({ detailStore }: Props) {
  // The empty object stands in for a missing style1 or header: then `cue_button` is undefined and
  // nothing is drawn.
  const { cue_button, label } = useCardItem(detailStore.feed).style1?.header ?? {}
  if (!cue_button || label?.icon?.turl) return null
  return (
    <FollowButtonView
      followed={cue_button.is_cue}
      fetchFollow={async followed => {
        // `followed` is read as the state before the press, so a followed author is sent 0 and any
        // other 1.
        await detailStore.followAuthor({ follow: followed ? 0 : 1, cued_uid: detailStore.authorId })
        return undefined
      }}
    />
  )
})
