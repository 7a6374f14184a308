import { readAs, record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { feedItem } from '@/page/record/feed/FeedItem'

/** A request that never fails: without an answer there is nothing to show. */
const askIfAny = <T>(path: string, params: object, shape: Shape<T>) =>
  kt_get(path, params)
    .then(readAs(shape))
    .catch((): Partial<T> => ({}))

const markedReview = record({ result: text, data: feedItem })
const pickedContent = record({ result: text, data: listOf(record({ items: listOf(feedItem) })) })

/** The rating that a company has chosen to be shown: a post, or an anonymous one. */
export const getMarkedReview = ({ webcid = '' }: { webcid?: string }) =>
  askIfAny('cooperation/get_marked_company_review', { webcid }, markedReview)

interface Picked {
  cid?: number | string
  content_type?: number | string
}

/** What a company has picked of its content. */
export const getSelectActivity = ({ cid, content_type }: Picked) =>
  askIfAny('cooperation/get_pick_content', { cid, content_type }, pickedContent)

const questions = record({ result: text, feeds: listOf(feedItem) })

/** What members have asked those who work there. A failure is the caller's. */
export const fetchCompanyQa = (query: object) => kt_get('cooperation/get_company_qa', query).then(readAs(questions))
