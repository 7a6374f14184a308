import { hostEventOf } from '@/core/events/hostEventOf'
import { record } from '@/core/record/record'
import { commentUserNames } from '@/page/record/comment/CommentUserName'

const name = 'update_feed_level2_comment_username'

/** The page of all comments has new names for the member: that of the answers above it takes them too. */
export const renewedUserNames = hostEventOf(name, record({ comment_usernames: commentUserNames }, 'comment_usernames'))
