import { openRNPage } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { getUIDInfoFromContext } from '@/page/profile/data/viewedMember'

/** Opens all that friends have said of the member. */
export function openOpinions(page: PageContextValue) {
  const { dstu, trackable_token } = getUIDInfoFromContext(page)
  openRNPage(page, 'FriendCommentListPage', { uid: dstu, dstu, trackable_token })
}
