import { mapValues, pickBy } from 'es-toolkit'
import { isRefused } from '@/core/request/RequestError'
import { forRun } from '@/core/storage/runMemory'
import { isSameId } from '@/core/util/isSameId'
import type { RatingForm } from '@/page/company/review/edit/ratingDraft'
import { getOwnRatings } from '@/page/company/review/myRatingsRequests'
import { ratingIn } from '@/page/company/review/ratingIn'
import type { RatingRecord } from '@/page/company/review/ratingPublished'
import { publishGossip } from '@/page/content/gossip/publishGossip'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

/** The companies whose rating nobody has agreed to yet: its page may be closed, and opened again. */
const onTheirWay = forRun(() => new Set<string>())

/** Answers the rating as lists show it until they have it from the server. */
export async function publishRating(webcid: string, rating: RatingForm, name: CommentUserName): Promise<RatingRecord> {
  const { comment, on_job, on_job_time, identity: _, total, ...parts } = rating
  if (onTheirWay().has(webcid)) throw { msg: '上一次提交还没有结果，请稍等片刻' }

  // What was not rated counts for nothing.
  const given = mapValues(
    pickBy(parts, stars => stars > 0),
    tenths,
  )
  const { username_type, display_name: nickname, avatar } = name
  const extra_infomation = { nickname, avatar, total: tenths(total), review_webcid: webcid, ...given }
  onTheirWay().add(webcid)
  try {
    await publishGossip(comment, '', { username_type, extra_infomation: { ...extra_infomation, on_job, on_job_time } })
  } catch (error) {
    // When its answer was lost, the server may have it all the same.
    if (isRefused(error) || !(await isPublished(webcid, comment))) throw error
  } finally {
    onTheirWay().delete(webcid)
  }
  return { text: comment, username_type, extra_infomation }
}

async function isPublished(webcid: string, comment: string) {
  const { reviewedList = [] } = await getOwnRatings().catch(() => ({ reviewedList: undefined }))
  return reviewedList.map(ratingIn).some(({ review, text = '' }) => {
    return isSameId(review.webcid, webcid) && text.trim() === comment.trim()
  })
}

const tenths = (stars = 0) => stars * 10
