/*
 * Asks the server for the posts of followed people and for people worth following, and passes each
 * reply through a record shape, so callers receive typed fields instead of the raw answer.
 */
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { feedEnvelope } from '@/page/record/feed/FeedEnvelope'

const person = record(
  { id, name: text, avatar: text, company: text, position: text, rec_reason: text, followed: flag },
  'id',
)

/** Somebody whom the member may want to follow. */
export interface RecommendedPerson extends Shaped<typeof person> {}

/** The posts of those whom the member follows. */
export const getFollowFeedListApi = (params: object = {}) =>
  askWithFeedNews(() =>
    kel_get('feed/v6/follow_feed', { page: 0, page_version: 10, ...params }).then(readAs(feedEnvelope)),
  )

/**
 * Each field has its own default: getListApi({ page: 2 }) asks for page 2 with 15 people, and a
 * call without argument for page 0.
 */
export const getListApi = ({ page = 0, page_size = 15 } = {}) =>
  kel_get('feed/v6/cue_user_rec_list', { page, page_size }).then(
    readAs(record({ list: listOf(person), remain: number })),
  )
