import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number, text } from '@/core/record/values'

export const ratingRecord = record(
  {
    text,
    username_type: number,
    extra_infomation: record({
      /** The name and picture under which it was written. */
      nickname: text,
      avatar: text,
      /** In tenths of a star. */
      total: number,
      /** The company. */
      review_webcid: id,
    }),
  },
  'extra_infomation',
)

/** A rating as its author has just written it. */
export interface RatingRecord extends Shaped<typeof ratingRecord> {}

/** The server has taken the member's rating: lists show it until they have it from there. `companyReviewed` follows. */
export const ratingPublished = broadcastOf({
  action: 'review_company_publish',
  data: record({ webcid: id, publishData: ratingRecord }, 'publishData'),
})
