import { groupBy } from 'es-toolkit'
import type { ImpressionTag } from '@/page/person/data/useFetchImpressionTags'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/** All that one friend thinks of the member. */
export interface FriendsImpression {
  isImpressionTag: true
  /** The friend's id. */
  uid?: number | string
  src_user?: ContactCardData
  text: string
}

/** Who gave an impression without a name stands alone. */
export const groupByFriend = (tags: readonly ImpressionTag[]): FriendsImpression[] =>
  Object.values(groupBy(tags, ({ id, src_user }) => `${src_user?.id ?? `of ${id}`}`)).map(tags => ({
    isImpressionTag: true,
    uid: tags[0]?.src_user?.id,
    src_user: tags[0]?.src_user,
    text: tags.flatMap(({ text }) => text || []).join('、'),
  }))
