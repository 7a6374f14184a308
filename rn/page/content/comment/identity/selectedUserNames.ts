import { hostEventOf } from '@/core/events/hostEventOf'
import { record } from '@/core/record/record'
import { commentUserNames } from '@/page/record/comment/CommentUserName'

const name = 'select_feed_comment_username'

/** The member chose another name on the page of answers: the pages below take it too. */
export const selectedUserNames = hostEventOf(name, record({ changedUserNames: commentUserNames }, 'changedUserNames'))
