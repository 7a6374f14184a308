import { record } from '@/core/record/record'
import { asItCame, listOf } from '@/core/record/values'

/** Texts only, and no more than fit. */
const texts = (value: unknown) =>
  Array.isArray(value) ? value.filter((text): text is string => typeof text === 'string').slice(0, 10) : undefined

const guideReply = record({
  guide_comments_by_position: listOf(record({ position: asItCame<unknown>(), comments: texts })),
  data: texts,
})

/** The ready-made comments: those above the comments, and those between them. Older servers know the first alone. */
export function getGuideComments(reply: unknown) {
  const { guide_comments_by_position: places, data = [] } = guideReply(reply) ?? {}
  if (!places) return { guideComments: data, flowGuideComments: [] }
  const at = (name: string) => places.find(({ position }) => position === name)?.comments ?? []
  return { guideComments: at('top'), flowGuideComments: at('cmt_flow') }
}
