import { record } from '@/core/record/record'
import { listOf, number } from '@/core/record/values'
import { checkData } from '@/core/util/records'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** A short animation that the server attached to a comment. */
export interface CommentEggConfig {
  /** Of the animation. */
  name: string
  /** Milliseconds for all frames. */
  duration: number
  width: number
  height: number
  /** Addresses of pictures. */
  frames: readonly string[]
}

const filled = (value: unknown) => (typeof value === 'string' && value.trim() ? value : undefined)

/** Lists that a store observes may be none to the language, but can be copied. */
const copied = (list: unknown) =>
  typeof (list as unknown[] | null)?.slice === 'function' ? (list as unknown[]).slice() : list

const written = record({
  name: filled,
  duration: number,
  width: number,
  height: number,
  frames: value => listOf(filled)(copied(value)),
})

/** From a record or its JSON text. Nothing where it could not be played. */
export function parseCommentEggConfig(value: unknown): CommentEggConfig | null {
  const { name, duration = 0, width = 0, height = 0, frames = [] } = written(checkData(value)) ?? {}
  if (!name || duration <= 0 || frames.length === 0) return null
  return { name: name.trim(), duration, width: width > 0 ? width : 130, height: height > 0 ? height : 98, frames }
}

export const getCommentEggConfig = (comment?: Partial<CommentRecord> | null) =>
  parseCommentEggConfig(comment?.easter_egg_config)
