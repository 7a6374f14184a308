import { sortBy } from 'es-toolkit'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, text } from '@/core/record/values'

export const networkTag = record(
  {
    tag_text: filledText,
    /** The kind, such as "ai_tag". */
    tag_type: text,
    /** What else the server finds its people by. */
    query_param: text,
    /** "新" marks a new one; any other text wants attention. */
    tag_tip: text,
  },
  'tag_text',
)

/** What some people have in common, and by which they are found. */
export interface NetworkTag extends Partial<Shaped<typeof networkTag>> {}

/** The kinds that lead to people, in their order, and what follows the text of the tag. */
const tagEntryKinds: Partial<Record<string, { title: string; position: number }>> = {
  ai_tag: { title: '人脉', position: 0 },
  alumni: { title: '', position: 1 },
  same_company: { title: '', position: 2 },
}

const last = Number.POSITIVE_INFINITY

export const byKind = (tags: readonly NetworkTag[]) =>
  sortBy([...tags], [({ tag_type = '' }) => tagEntryKinds[tag_type]?.position ?? last])

export const titleOf = ({ tag_text = '', tag_type = '' }: NetworkTag) =>
  `${tag_text}${tagEntryKinds[tag_type]?.title ?? ''}`

/** What the server finds people of a free tag by. */
export const queryOf = (tag_text: string) => JSON.stringify({ w: tag_text })

/** Opens the people of a tag. */
export const openTag = (page: { react_id: string }, { tag_type, tag_text, query_param }: NetworkTag, from?: string) =>
  openSchemaThrottle(page, screenRoute('NetworkTagDetail', { tag_type, tag_text, query_param, from }))
