import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { contactCardData } from '@/page/network/ContactCardData'
import { relationPath } from '@/page/profile/data/relationPath'
import { useProfileRequest } from '@/page/profile/data/useProfileRequest'

const review = record(
  {
    id,
    text,
    content: text,
    crtime: text,
    time: text,
    /** Whether the viewer likes it, and how many do. */
    liked: number,
    likes: number,
    user: contactCardData,
  },
  'id',
)

/** What a friend has written about the member. */
export interface Review extends Shaped<typeof review> {}

export const reviewPage = record({ evaluation_list: listOf(review), remain: flag })

/** The first ten. */
export function useFetchCommentList() {
  const params = { jsononly: 1, isGetSentList: 1, page: 0, count: 10, from: 'profile' }
  return useProfileRequest(relationPath(usePageContext(), 'comment_list', params), reviewPage)
}
