import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, text } from '@/core/record/values'

export const inspiringTopic = record({ id, name: text, topic_desc: text, schema: text }, 'id')

/** A topic that creators may write about. */
export interface InspiringTopic extends Shaped<typeof inspiringTopic> {}
