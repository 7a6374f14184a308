/*
 * Shows one friend's impressions as an opinion card and decides who may take them back. The ids of
 * the viewer and of the member settle both whether removal is offered and which of the two
 * removals runs. The removal asks, sends and broadcasts by itself, so the row holds no state.
 */
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { OpinionRow } from '@/page/person/OpinionRow'
import { OpinionCard, type OpinionPlace } from '@/page/profile/frame/OpinionCard'
import type { FriendsImpression } from '@/page/profile/impression/FriendsImpression'
import removeImpressionByMeTags from '@/page/profile/impression/removeImpressionByMeTags'
import removeImpressionToMeTags from '@/page/profile/impression/removeImpressionToMeTags'

interface Props extends OpinionPlace {
  impression: FriendsImpression
  event_name: string
}

/** What one friend thinks of the member. Friends take back their own, members what others gave them. */
export function ImpressionRow({ impression, event_name, ...place }: Props) {
  const { self_uid, dstu } = getUIDInfoFromContext(usePageContext())
  const { card } = useFetchBasic().data ?? {}
  const { uid, src_user, text } = impression
  const pingParams = { event_name, ping_type: 'delete_impression_click' }

  const remove = () => {
    // On the own page the giver is the target, and uid overrides any id in the contact card.
    // Elsewhere the target is the member.
    if (isSameId(self_uid, dstu)) removeImpressionToMeTags({ ...src_user, id: uid }, self_uid, pingParams)
    else removeImpressionByMeTags({ id: dstu, name: card?.name }, self_uid, pingParams)
  }
  // Without the giver's id there is nobody to name in the request, so even the owner gets no
  // button.
  const mayRemove = uid !== undefined && (isSameId(self_uid, dstu) || isSameId(self_uid, uid))
  return (
    <OpinionCard {...place}>
      <OpinionRow person={src_user} time="印象" words={text} onRemove={mayRemove ? remove : undefined} />
    </OpinionCard>
  )
}
