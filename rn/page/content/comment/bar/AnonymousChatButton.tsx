import { gossipMenuFor } from '@/page/content/comment/gossipRow/gossipMenuFor'
import { ChatBtn } from '@/page/content/comment/input/ChatBtn'
import type { ReplyTarget } from '@/page/content/comment/store/CommentHost'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Props {
  post: Gossip
  /** The comment that is being answered. Without one the talk is with the post's author. */
  replyData: ReplyTarget | null
  isCompanyCircle: boolean
  afterClick: () => void
}

/** Above the keyboard: what is not for everybody can be said under nicknames, to whoever has one. */
export function AnonymousChatButton({ post, replyData, isCompanyCircle, afterClick }: Props) {
  const mayChat = !isCompanyCircle || post.company_circle_can_nickname_chat
  const canWrite = replyData
    ? // As the menu of that comment says.
      gossipMenuFor(replyData, { post, isCompanyCircle, canShare: false })
        .flatMap(({ options = [] }) => options)
        .some(({ type }) => type === 'nickname_chat')
    : mayChat && post.empid && !post.is_my_gossip
  if (!canWrite) return null
  const { empid, mpid } = replyData
    ? { empid: replyData.u?.empid, mpid: replyData.id }
    : { empid: post.empid, mpid: post.id }
  return <ChatBtn empid={empid} mpid={mpid} roomOrigin={isCompanyCircle ? 1 : 0} afterClick={afterClick} />
}
