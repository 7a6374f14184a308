/*
 * Page that opens `OpinionPage` for the reviews a member gave.
 */
import { OpinionPage } from '@/page/profile/review/OpinionPage'

const FriendCommentByListPage = () => <OpinionPage isByMember />
export default FriendCommentByListPage
