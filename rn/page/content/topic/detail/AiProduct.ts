import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'

export const aiProduct = record({
  name: text,
  desc: text,
  icon: text,
  must_read: listOf(record({ title: text, target: text }, 'title')),
})

/** The product that a topic is about, and what to read before one asks about it. */
export interface AiProduct extends Shaped<typeof aiProduct> {}
