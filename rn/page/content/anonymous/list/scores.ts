/*
 * Brings news about scored objects into the posts that show them. addObject puts a new object at
 * the end of a given post's subject, while takeScore first looks for the post in a list. Both
 * build new arrays and objects and assign them within changeRecord, and both leave the post alone
 * when the news does not fit.
 */
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** A new object of a subject, or the score that one of them has got. */
export interface ScoredObject extends Pick<Gossip, 'my_score'> {
  scoring_object?: NonNullable<Gossip['scoring_object']> & Pick<Gossip, 'id'>
  subjectId?: number | string
  objectId?: number | string
  final_score?: number
  interact_uv?: number
}

/** The object that a member has added stands last in the subject's card. News may come twice. */
export function addObject(post: Gossip, { scoring_object }: ScoredObject) {
  const { scoring_subject } = post
  if (!scoring_subject || !scoring_object) return
  const { scoring_objects: known = [] } = scoring_subject
  if (known.some(({ id }) => isSameId(id, scoring_object.id))) return
  const scoring_objects = [...known, scoring_object]
  changeRecord(post, () => (post.scoring_subject = { ...scoring_subject, scoring_objects }))
}

export function takeScore(list: readonly FeedItem[], { subjectId, objectId, ...score }: ScoredObject) {
  // A post with the right number but no scoring_subject is passed over.
  const post = (list as readonly Gossip[]).find(({ id, scoring_subject }) => scoring_subject && isSameId(id, subjectId))
  const objects = post?.scoring_subject?.scoring_objects
  if (!post || !objects?.some(({ id }) => isSameId(id, objectId))) return
  const { my_score, final_score, interact_uv } = score
  // The score is replaced as a whole: a field that the news lacks becomes undefined and does not
  // keep its former value.
  const scoring_object = { my_score, final_score, interact_uv }
  const scoring_objects = objects.map(object =>
    isSameId(object.id, objectId) ? { ...object, scoring_object } : object,
  )
  changeRecord(post, () => (post.scoring_subject = { ...post.scoring_subject, scoring_objects }))
}
