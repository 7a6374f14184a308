import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'

const postHeader = record({
  /** The author's name. */
  title: text,
  /** Who the author is: company and position. */
  desc: text,
  time_subtitle: text,
  /** The app route of the author's profile. */
  target: text,
  avatar_card: record({ avatar: record({ icon_url: text, author_uid: id }) }),
  mem_info: record({ mem_id: number, mem_st: number }),
})

/** In lists `turl`, the smaller one, stands for the picture. */
const postImage = record({ turl: text, url: text, w: number, h: number }, 'url')

const liker = record({ id, name: text, avatar: text }, 'id')

/** A real-name post. */
export const postBlock = record({
  header: postHeader,
  title: text,
  text,
  imgs: listOf(postImage),
  like_style: flag,
  is_job_qa: flag,
  like_list: listOf(liker),
})

export interface PostHeader extends Shaped<typeof postHeader> {}
export interface PostImage extends Shaped<typeof postImage> {}
export interface Liker extends Shaped<typeof liker> {}
export interface PostBlock extends Shaped<typeof postBlock> {}
