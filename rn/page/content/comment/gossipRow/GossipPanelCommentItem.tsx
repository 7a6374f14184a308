import { observer } from 'mobx-react-lite'
import { PersonAvatar } from '@/components/avatar/PersonAvatar'
import { useTheme } from '@/components/theme/useTheme'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { CommentAuthor } from '@/page/content/comment/row/parts/CommentAuthor'
import { CommentText } from '@/page/content/comment/row/parts/CommentText'
import { CommentColumn, CommentRow } from '@/page/content/comment/row/parts/commentRowParts'
import type { GossipCommentLv1Store } from '@/page/content/comment/store/GossipCommentLv1Store'
import { gossipCommentText } from '@/page/content/comment/text/gossipCommentRuns'

interface Props {
  data: CommentRecord
  lv1Store: GossipCommentLv1Store
}

/** A comment on the page of all comments on an anonymous post. */
export const GossipPanelCommentItem = observer(function GossipPanelCommentItem({ data, lv1Store }: Props) {
  const { tokens } = useTheme()
  const reply = () => {
    lv1Store.setReplyData(data)
    lv1Store.openKeyboardPanel('text')
  }
  return (
    <CommentRow>
      <PersonAvatar contact={data.u} avatarSize={26} />
      <CommentColumn>
        <CommentAuthor author={data.u} medalFrom="first_level_comment" onPress={reply} />
        <CommentText text={gossipCommentText(data, tokens)} onPress={reply} onLongPress={reply} />
      </CommentColumn>
    </CommentRow>
  )
})
