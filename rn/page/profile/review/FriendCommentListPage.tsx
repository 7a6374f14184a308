/*
 * Page that opens `OpinionPage` for what a member received.
 */
import { OpinionPage } from '@/page/profile/review/OpinionPage'

const FriendCommentListPage = () => <OpinionPage />
export default FriendCommentListPage
