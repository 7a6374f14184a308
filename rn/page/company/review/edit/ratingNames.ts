import type { RatingForm } from '@/page/company/review/edit/ratingDraft'
import { CommentUserNameType, findName, getDefaultName } from '@/page/content/comment/userNames'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

type Names = readonly CommentUserName[]

export const identityOf = ({ username_type = 0, display_name }: CommentUserName) => ({ username_type, display_name })

/**
 * Under which name a rating goes out: the chosen one, by whatever it is called now. Where that is not offered any more
 * there is none, and the member decides. It begins with the nickname, whatever was chosen for comments: the company reads it.
 */
export const nameOf = (names: Names, identity: RatingForm['identity']) =>
  identity
    ? findName(names, identity)
    : (names.find(({ username_type }) => username_type === CommentUserNameType.nickname) ?? getDefaultName(names))
