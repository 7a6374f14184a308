/*
 * Puts the publish time and the delete link in one row above the bar for liking, commenting and
 * sharing. The row disappears when there is neither a time nor a delete link; the bar is drawn in
 * any case.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import type { itemActions } from '@/page/content/feed/cards/frame/itemActions'
import { PostActionBar } from '@/page/post/bar/PostActionBar'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  feed: FeedItem
  publish_time?: string
  showDelete: boolean
  actions: ReturnType<typeof itemActions>
  onComment: () => void
}

/**
 * The row spreads two children to its edges. For this the Note of the time is drawn even when it
 * is empty, or a lone delete link would move to the left.
 */
const { Line, Note, Delete } = makeParts(tokens => ({
  Line: view({ flexDirection: 'row', justifyContent: 'space-between', marginTop: 10 }),
  Note: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Delete: touchable({}),
}))

const around = { top: 10, right: 12, bottom: 10, left: 12 }

/** When a post was written, and what can be done to it. */
export const ProfileFeedFooter = ({ feed, publish_time, showDelete, actions, onComment }: Props) => (
  <>
    {publish_time || showDelete ? (
      <Line>
        <Note>{publish_time}</Note>
        {showDelete ? (
          <Delete hitSlop={around} pressThrottle={500} onPress={actions.onDelete}>
            <Note>删除</Note>
          </Delete>
        ) : null}
      </Line>
    ) : null}
    <PostActionBar feed={feed} onLike={actions.onClickLike} onComment={onComment} onShare={actions.onClickShare} />
  </>
)
