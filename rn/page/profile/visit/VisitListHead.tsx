/*
 * Draws what stands above the visitors: the tiles of the kinds, then the exposure bar, the
 * membership offer and the tip, where each applies. It keeps no state: everything is derived from
 * the store while rendering, and as a MobX observer it draws again when observed values it has
 * read change. Membership is used twice, as access for the tiles and, negated, as input to the
 * layout that decides on the offer.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { ExposureBar } from '@/page/profile/visit/ExposureBar'
import { useOpenNode } from '@/page/profile/visit/useOpenNode'
import type { VisitHistoryStore } from '@/page/profile/visit/VisitHistoryStore'
import { VisitKinds } from '@/page/profile/visit/VisitKinds'
import { parseTitleCount } from '@/page/profile/visit/visitorCounts'
import { experimentLayout, isMember } from '@/page/profile/visit/visitorRules'

const { Column, Tip, Offer, OfferText, OfferButton, OfferButtonText } = makeParts((tokens, isDark) => ({
  Column: view({ backgroundColor: tokens['bg-card'] }),
  Tip: text(
    { paddingHorizontal: 16, paddingVertical: 6, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] },
    { isNew: { color: tokens['common-blue'] } },
  ),
  Offer: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginVertical: 6,
    padding: 12,
    borderRadius: 8,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F9EFE2',
  }),
  OfferText: text({ flex: 1, fontSize: 14, fontWeight: '600', lineHeight: 20, color: tokens['vip-text'] }),
  OfferButton: view({ paddingHorizontal: 12, paddingVertical: 5, borderRadius: 14, backgroundColor: '#e2bb7c' }),
  OfferButtonText: text({ fontSize: 12, fontWeight: '600', color: '#724804' }),
}))

/** What the first list says before its visitors. */
export const VisitListHead = observer(function VisitListHead({ store }: { store: VisitHistoryStore }) {
  const openNode = useOpenNode()
  // A block may be undefined: the tiles then fall back to an empty list and draw nothing, and the
  // bar and the tip are tested before they are drawn.
  const { sum_cards, exposure_entry_bar, visit_history_tip } = store.blocks
  const hasAccess = isMember(store.mycard)
  // The second argument says that the viewer lacks membership, hence the negation. The button
  // below the list asks the same function with the same two values, so change both calls together.
  const { showBuyVipBanner } = experimentLayout(store.unlocks.experimentGroup, !hasAccess)
  return (
    <Column>
      <VisitKinds kinds={sum_cards} hasAccess={hasAccess} />
      {exposure_entry_bar ? <ExposureBar {...exposure_entry_bar} /> : null}
      {showBuyVipBanner ? (
        <Offer pressThrottle={500} onPress={() => openNode('uh_memlist', { fr: 'visit_history_banner' })}>
          <OfferText>开通会员，查看全部访客</OfferText>
          <OfferButton>
            <OfferButtonText>立即开通</OfferButtonText>
          </OfferButton>
        </Offer>
      ) : null}
      {visit_history_tip ? <Tip isNew={parseTitleCount(visit_history_tip) > 0}>{visit_history_tip}</Tip> : null}
    </Column>
  )
})
