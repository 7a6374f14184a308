/*
 * Turns the stored comments of a post into the records the app gets, and holds the rules for which
 * comments stand at the first level, which answer another and who may delete one. A post keeps its
 * comments in one flat list: `under` ties an answer to its first-level comment, `to` names the
 * answer it replies to. A record holds the author, counts and flags as the asking member sees
 * them, and up to two answers built by the same function.
 */
import type { CommentRecord, CommentUser } from '@/page/record/comment/CommentRecord'
import type { World } from '../../world/createWorld'
import { identityOf, postWriter } from '../../world/gossip/identityOf'
import { avatarOf } from '../../world/ownUser'
import { people } from '../../world/people'
import type { Comment, Thread } from '../../world/posts/Post'
import { shownName } from '../../world/shownName'
import { workOf } from '../../world/workplace'
import { pictureUrl } from '../pictures/urls'
import { timeAgo } from '../timeAgo'
import { wornMedal } from '../wornMedal'

export const realName = 6
const nickname = 1

function authorOf(world: World, viewer: number, { author: id, mask }: Comment): CommentUser {
  // A masked author goes out without `id`, `ktid`, medal or token, since these would tell who
  // stands behind the mask.
  if (mask) {
    const { name, avatar, empid } = identityOf(world, mask.name, id)
    return { name, avatar: mask.avatar ?? avatar, compos: mask.compos, empid, is_anony: 1, username_type: nickname }
  }
  const person = people(world).get(id)
  return {
    id,
    ktid: String(id),
    name: shownName(world, viewer, { id, name: person?.name ?? '' }),
    avatar: avatarOf(world, id),
    compos: person && workOf(world, person),
    medal_info: wornMedal(world, id),
    username_type: realName,
    trackable_token: `m${id}`,
  }
}

/** Who answers under another name than that of the post is not shown as its author. */
function isByAuthor(world: World, { author, mask }: Comment, { name, ...post }: Thread) {
  // If only one of the two wears a mask the answer is no, even for the same member, so a masked
  // post is not given away by its author's real-name comment.
  if (!mask || !name) return !mask && !name && author === post.author
  return identityOf(world, mask.name, author).guid === postWriter(world, { ...post, name }).guid
}

export const answersTo = ({ comments }: Thread, { id }: Comment) => comments.filter(({ under }) => under === id)

/**
 * The list is stored oldest first, so reversing puts the newest on top. `filter` has made a copy,
 * and the post's own order stays as it is.
 */
export const firstLevel = ({ comments }: Thread, wantsFolded = false) =>
  comments.filter(({ under, isFolded = false }) => under === undefined && isFolded === wantsFolded).reverse()

/** Who wrote a comment, or the post above it, may delete it. */
export const canDelete = (comment: Comment, post: Thread, member: number) =>
  [comment.author, post.author].includes(member)

/**
 * The delete option follows `canDelete`, the same rule that `/v5/delcmts` enforces.
 */
function optionsFor(comment: Comment, post: Thread, member: number) {
  const isOwn = comment.author === member
  return [
    { text: '复制', target: '' },
    ...(isOwn ? [] : [{ text: '不友善评论', target: '' }]),
    ...(isOwn ? [] : [{ text: '举报', target: `vornkelto://complain?complain_id=${comment.id}&type=4` }]),
    ...(canDelete(comment, post, member) ? [{ text: '删除', target: '' }] : []),
  ]
}

/** A comment as the app gets it, with the first of its answers. */
export function commentRecord(comment: Comment, post: Thread, world: World, member: number): CommentRecord {
  const { id, text, marked, author, at, to, vote, score, pictures = 0, likers = new Set(), unwilled } = comment
  // New answers get the id of a first-level comment as `under`, so an answer finds none of its own
  // here and the recursion for `cmt` ends one level down.
  const answers = answersTo(post, comment)
  // The answer that `to` names may have been deleted since; then nothing is found and `ru` stays
  // undefined.
  const answered = to === undefined ? undefined : post.comments.find(({ id }) => id === to)
  return {
    id,
    t: text,
    rt: marked,
    u: authorOf(world, member, comment),
    ru: answered && authorOf(world, member, answered),
    imgs: Array.from({ length: pictures }, (_, index) => {
      const url = pictureUrl(post.id, index + 1)
      return { url, turl: url }
    }),
    time_str: timeAgo(at),
    ip_loc: people(world).get(author)?.city,
    likes: likers.size,
    mylike: likers.has(member) ? 1 : 0,
    is_author_liked: likers.has(post.author ?? 0) ? 1 : 0,
    is_first: post.comments[0]?.id === id ? 1 : 0,
    is_feed_author: isByAuthor(world, comment, post) ? 1 : 0,
    is_unwill: unwilled?.has(member) ? 1 : 0,
    vote_text: vote,
    score,
    n: answers.length,
    cmt: answers.slice(0, 2).map(answer => commentRecord(answer, post, world, member)),
    options: optionsFor(comment, post, member),
  }
}
