/*
 * Turns a stored notice into the record that the app shows, with people, comments, a time and a
 * place to go. noticeRecord puts it together and takes content and target from postFields or
 * gossipFields, depending on what the notice is about. personRecord and postFields also serve
 * lists that are not built from stored notices.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import type { InteractionNotice } from '@/page/content/notice/interaction/InteractionNotice'
import type { World } from '../../world/createWorld'
import { gossips } from '../../world/gossip/gossips'
import { veil } from '../../world/gossip/veil'
import type { Notice, NoticeComment } from '../../world/notices/Notice'
import { people } from '../../world/people'
import { posts } from '../../world/posts/posts'
import { avatarUrl, gossipPictureUrl, pictureUrl } from '../pictures/urls'
import { timeAgo } from '../timeAgo'

export function personRecord(world: World, id: number) {
  return {
    id,
    name: people(world).get(id)?.name,
    avatar: avatarUrl(id),
    target: screenRoute('ContactDetail', { uid: id, dstu: id }),
  }
}

/** What a notice shows of a post, and where it leads: to the comment, if there is one. */
export function postFields(world: World, id?: number, cid?: number) {
  // An unknown post adds no fields, so the notice still appears but without content or target. A
  // title is used whenever it is set; the text only stands in for a missing one.
  const post = posts(world).find(post => post.id === id)
  if (!post) return {}
  const { title, text, pictures } = post
  return {
    content: { text: title ?? text, pic: pictures.length > 0 ? pictureUrl(post.id, 1) : undefined },
    target: screenRoute('FeedDetailPage', { id, cid, comment_if_need: cid && 1 }),
  }
}

function gossipFields(world: World, gid?: number) {
  const post = gossips(world).find(({ id }) => id === gid)
  if (!post) return {}
  const { title, text, pictures } = post
  return {
    content: { text: title ?? text, pic: pictures.length > 0 ? gossipPictureUrl(post.id, 1) : undefined },
    target: screenRoute('GossipDetailPage', { gid, from_notice: 1 }),
  }
}

/** A notice as the app gets it. */
export function noticeRecord(notice: Notice, notice_type: number, world: World): InteractionNotice {
  const { id, type, by, crowd, nickname, likeKind, comment, answered, post, gossip, at } = notice
  // A comment without an author id is shown under the nickname of the notice. Pictures are
  // numbered from 1, so a count of 2 gives pictures 1 and 2, and no count gives an empty list.
  const written = (cmt?: NoticeComment) =>
    cmt && {
      id: cmt.id,
      text: cmt.text,
      images: Array.from({ length: cmt.pictures ?? 0 }, (_, index) => ({ url: pictureUrl(51101, index + 1) })),
      user: { username: cmt.by === undefined ? nickname : people(world).get(cmt.by)?.name },
    }
  // A nickname replaces the list of people altogether, so by is not read for such a notice. A
  // gossip takes precedence over a post. For a post the link leads to the answered comment if
  // there is one, else to the comment itself.
  return {
    id,
    notice_type,
    item_type: type,
    like_type: likeKind,
    users: nickname
      ? [{ name: nickname, avatar: veil(nickname).avatar }]
      : by.map(member => personRecord(world, member)),
    user_cnt: crowd,
    cmt: written(comment),
    replied_cmt: written(answered),
    time_str: timeAgo(at),
    ...(gossip ? gossipFields(world, gossip) : postFields(world, post, answered?.id ?? comment?.id)),
  }
}
