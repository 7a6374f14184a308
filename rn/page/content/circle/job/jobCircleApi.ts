/*
 * Asks the server for one page of a job circle's posts or of its members and turns the raw reply
 * into typed records before anyone sees it. Posts pass through askWithFeedNews, while members are
 * read directly.
 */
import { readAs, record } from '@/core/record/record'
import { asItCame, id, listOf, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { jobCirclePaths } from '@/page/content/circle/job/jobCirclePaths'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { feedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { type ContactCardData, contactCardData } from '@/page/record/person/ContactCardData'

/** Posts of people in these cities, joined by commas, whose work is of this kind. */
export const getJobCircleFeeds = (city: string, lv2: string, page = 0) =>
  askWithFeedNews(() => kel_get(jobCirclePaths.feeds, { city, lv2, page, count: 10 }).then(readAs(feedEnvelope)))

/**
 * The reader behind each row of a member page. CircleMember is written by hand as its result type,
 * so a field added here must be added there too.
 */
const member = record({
  id,
  /** "whiteboard": a row that stays blank. */
  type: asItCame<string | undefined>(),
  card: contactCardData,
})

export interface CircleMember {
  id?: number | string
  type?: string
  card?: ContactCardData
}

const memberPageSize = 10

export const getJobCircleMembers = (sort: string, page: number) =>
  kel_get(jobCirclePaths.members, { sort, page, count: memberPageSize }).then(
    readAs(record({ list: listOf<CircleMember>(member), remain: number })),
  )
