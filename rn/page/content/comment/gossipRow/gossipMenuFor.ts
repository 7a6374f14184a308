import {
  buildModalOptions,
  type CommentMenuGroup,
  kindOfItem,
  sentMenu,
} from '@/page/content/comment/row/parts/commentMenu'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Place {
  post?: Gossip
  isCompanyCircle?: boolean
  canShare: boolean
}

/** What a long press on a comment under an anonymous post offers: who hides behind a nickname can be written to. */
export function gossipMenuFor(comment: CommentRecord, { post, isCompanyCircle, canShare }: Place): CommentMenuGroup[] {
  const sent = sentMenu(comment)
  if (sent) return sent
  const menu = buildModalOptions(comment, canShare)
  const { encode_ktid, empid } = comment.u ?? {}
  const mayChat = !isCompanyCircle || post?.company_circle_can_nickname_chat
  // A nickname tells nobody whose it is, the member's own neither. But nobody can report themselves.
  const isOthers = menu.some(({ options }) => options?.some(item => kindOfItem(item) === 'complain'))
  if (encode_ktid || !empid || !mayChat || !isOthers) return menu
  const chat = { text: '小纸条', type: 'nickname_chat' }
  return menu.map(({ options, ...group }) => ({
    ...group,
    options: options?.flatMap(item => (kindOfItem(item) === 'reply' ? [item, chat] : [item])),
  }))
}
