import { worldPart } from '../worldPart'

export interface TopicInvite {
  id: number
  /** Who asks, and into which topic. */
  by: number
  topic: number
  at: number
}

const askers = [1026, 1003, 1016, 1011, 1032, 1005, 1029, 1038, 1023]
const asked = [22, 7, 15, 36, 12, 21, 33]
const hour = 3_600_000

/** Invitations to write into a topic, the latest first. */
export const topicInvites = worldPart(({ start }) =>
  Array.from(
    { length: 25 },
    (_, index): TopicInvite => ({
      id: 8025 - index,
      by: askers[index % askers.length] as number,
      topic: asked[index % asked.length] as number,
      at: start - (0.5 + index ** 1.7) * hour,
    }),
  ),
)
