import { useBroadcast } from '@/core/events/useBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { impressionTagChanged } from '@/page/profile/impression/impressionTagChanged'

interface News {
  giver?: string | number
  /** The giver has left some. */
  hasSome: boolean
}

/** Hears when somebody's impressions of the page's member have changed. */
export function useImpressionNews(take: (news: News) => void) {
  const { self_uid, dstu } = getUIDInfoFromContext(usePageContext())
  useBroadcast(impressionTagChanged, ({ uid, tags }) => {
    // A web page may not say whose they are.
    if (!uid) return take({ hasSome: true })
    const [about, giver] = tags ? [uid, self_uid] : [self_uid, uid]
    if (isSameId(about, dstu)) take({ giver, hasSome: Boolean(tags?.length) })
  })
}
