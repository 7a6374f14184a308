import { openRNPage } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'

function open(page: PageContextValue, component: string) {
  const { dstu, trackable_token } = getUIDInfoFromContext(page)
  openRNPage(page, component, { uid: dstu, dstu, trackable_token })
}

/** Opens all that friends have said of the member. */
export const openOpinions = (page: PageContextValue) => open(page, 'FriendCommentListPage')

/** Opens the reviews that the member has written. */
export const openGivenReviews = (page: PageContextValue) => open(page, 'FriendCommentByListPage')
