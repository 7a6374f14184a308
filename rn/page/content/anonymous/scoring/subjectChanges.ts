import { isSameId } from '@/core/util/isSameId'
import { uniqueId } from '@/core/util/uniqueId'
import { type AddedObject, hearScoring } from '@/page/content/anonymous/scoring/scoringNews'
import { applyObjectScore, type ObjectScore } from '@/page/record/gossip/applyObjectScore'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'

type Subjects = readonly Gossip[]
type Block = NonNullable<Gossip['scoring_subject']>

const is = (id?: GossipId) => (post: Gossip) => isSameId(post.id, id)

/** The subject that changes is a new record, so that its card alone is drawn again. */
function change(subjects: Subjects, isMeant: (subject: Gossip) => unknown, next: (block: Block) => Block | undefined) {
  const at = subjects.findIndex(isMeant)
  const subject = subjects[at]
  const scoring_subject = subject && next(subject.scoring_subject ?? {})
  return scoring_subject ? subjects.with(at, { ...subject, scoring_subject }) : subjects
}

/** A new post to score stands first on its subject's card. News may come twice. */
export const withObject = (subjects: Subjects, { id, scoring_object: object }: AddedObject) =>
  change(subjects, is(id), ({ scoring_objects = [], objects_num = scoring_objects.length, ...block }) =>
    object && !scoring_objects.some(is(object.id))
      ? {
          ...block,
          scoring_objects: [{ ...object, uuid: uniqueId() }, ...scoring_objects],
          objects_num: objects_num + 1,
        }
      : undefined,
  )

export const withScore = (subjects: Subjects, score: ObjectScore) =>
  change(subjects, is(score.subjectId), block => {
    const scoring_objects = applyObjectScore(block.scoring_objects, score)
    // Whoever has scored this post has scored under the theme.
    const interact_uv = Math.max(block.interact_uv ?? 0, score.interact_uv ?? 0)
    return scoring_objects && { ...block, scoring_objects, interact_uv }
  })

/** Without a post that is gone: a subject, or what was scored under one. */
function withoutPost(subjects: Subjects, id: GossipId) {
  const isGone = is(id)
  if (subjects.some(isGone)) return subjects.filter(subject => !isGone(subject))
  return change(
    subjects,
    ({ scoring_subject }) => scoring_subject?.scoring_objects?.some(isGone),
    ({ scoring_objects = [], objects_num = scoring_objects.length, ...block }) => ({
      ...block,
      scoring_objects: scoring_objects.filter(object => !isGone(object)),
      objects_num: objects_num - 1,
    }),
  )
}

export type SubjectChange = (subjects: Subjects) => Subjects

/** Tells what other pages do as changes of a list of subjects. Answers how to stop. */
export const hearSubjects = (onChange: (change: SubjectChange) => void) =>
  hearScoring({
    onAdded: added => onChange(subjects => withObject(subjects, added)),
    onScored: score => onChange(subjects => withScore(subjects, score)),
    onRemoved: id => onChange(subjects => withoutPost(subjects, id)),
  })
