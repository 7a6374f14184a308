import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { relationPath } from '@/page/person/data/relationPath'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'
import { contactCardData } from '@/page/record/person/ContactCardData'

export const review = record(
  {
    id,
    content: text,
    /** When it was written, in words. */
    time: text,
    /** 1 when the viewer likes it, and how many do. */
    mylike: number,
    likes: number,
    /** Who wrote it, and of whom. */
    src_user: contactCardData,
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
