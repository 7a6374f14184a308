import type { PageContextValue } from '@/core/page/PageContext'
import { appendParams } from '@/core/util/urls'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'

/** The newer paths need the token that the route brings; the older ones have the member's id at their end. */
const paths = {
  other: ['profile/other', 'contact/other/'],
  interest_contact: ['profile/interest_contact', 'contact/interest_contact/'],
  comment_list: ['profile/comment_list', 'contact/comment_list/'],
  top_impression_tags: ['sdk/profile/top_impression_tags', 'sdk/profile/top_impression_tags/'],
} as const

/** Where the page asks for what lies between its member and others. */
export function relationPath(
  page: Pick<PageContextValue, 'req' | 'auth_info'>,
  name: keyof typeof paths,
  params?: object,
) {
  const { dstu, trackable_token } = getUIDInfoFromContext(page)
  const [newer, older] = paths[name]
  return trackable_token
    ? appendParams(newer, { ...params, dstu, trackable_token })
    : appendParams(`${older}${encodeURIComponent(dstu)}`, params)
}
