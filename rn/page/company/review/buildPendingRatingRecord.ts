/*
 * Shapes a rating just published like an item of the list, filling fields that the rating does not
 * carry with fixed values.
 */
import type { RatingRecord } from '@/page/company/review/ratingPublished'

const now = '刚刚'

/** What a list shows of a rating before the server has put it there. */
export function buildPendingRatingRecord(task?: RatingRecord) {
  // Lets a caller pass publishData as it is, also when no rating is waiting.
  if (!task) return undefined
  const { text, username_type, extra_infomation } = task
  // total is handed on unchanged, without conversion into stars.
  const { avatar, nickname, total, review_webcid: webcid } = extra_infomation
  return {
    author_info: { avatar },
    author: nickname,
    circle_id: -1,
    extra_info: { fr: 'company_rating_publish' },
    extra_infomation: {},
    hidename: 0,
    is_my_gossip: 1,
    more: 0,
    name: nickname,
    pics: [],
    publish_type: 2,
    tags: '',
    tags_v2: '',
    text,
    time: now,
    username_type,
    header: {
      title: nickname,
      subtitle: now,
      time_subtitle: now,
      avatar_card: { avatar: { icon_url: avatar } },
    },
    company_review_detail: { total, webcid },
  }
}
