import { isSameId } from '@/core/util/isSameId'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'

/** A member has scored one of the posts under a theme. */
export interface ObjectScore {
  subjectId?: GossipId
  objectId?: GossipId
  my_score?: number
  final_score?: number
  interact_uv?: number
}

/** The posts of a theme with the new score. Without the post that was scored nothing comes of it. */
export function applyObjectScore(
  objects: readonly Gossip[] | undefined,
  { objectId, my_score, interact_uv, final_score }: ObjectScore,
) {
  const at = objects?.findIndex(({ id }) => isSameId(id, objectId)) ?? -1
  const object = objects?.[at]
  if (!object) return
  const scoring_object = { ...object.scoring_object, my_score, interact_uv, final_score }
  return objects.with(at, { ...object, scoring_object })
}
