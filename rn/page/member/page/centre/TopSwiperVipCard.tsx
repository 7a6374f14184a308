/*
 * Shows the memberships as a carousel and ties it to the shared pay state in both directions. The
 * selected card sets the index of the carousel, and a snap to an item dispatches the card at that
 * index as the selection and records the move.
 */
import { memo } from 'react'
import { SnapCarousel } from '@/components/carousel/SnapCarousel'
import { vwv } from '@/components/scale/design750'
import { ping } from '@/core/tracking/ping'
import { MemberCardFace } from '@/page/member/ios/MemberCardFace'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import type { VipCard } from '@/page/member/ios/VipCard'

interface Props {
  /**
   * Has to hold the very object given as ios_select_mem_info: indexOf gives -1 for a copy, which
   * Math.max turns into 0, the first card.
   */
  mem_info: readonly VipCard[]
  /** The card in front. */
  ios_select_mem_info?: VipCard
  onSnapToItem: (index: number) => void
}

/** The memberships on sale, one at a time. */
export const TopSwiperVipCard = ({ mem_info, ios_select_mem_info, onSnapToItem }: Props) => (
  <SnapCarousel
    data={mem_info}
    itemWidth={vwv(686)}
    inset={vwv(40)}
    index={ios_select_mem_info ? Math.max(0, mem_info.indexOf(ios_select_mem_info)) : 0}
    keyExtractor={keyOf}
    renderItem={renderCard}
    onSnapToItem={onSnapToItem}
  />
)

/**
 * The place keeps keys apart even if two cards share a mem_id, as in "0 5" and "1 5".
 */
const keyOf = ({ mem_id }: VipCard, place: number) => `${place} ${mem_id}`
const renderCard = (card: VipCard) => <MemberCardFace card={card} />
/**
 * Made once, so that mem_info stays the same array from render to render while there are no cards.
 */
const none: VipCard[] = []

/** The same over what the page has loaded: all of it follows the card that comes to rest. */
export default memo(function VipCards() {
  const { dispatch, member_info_ios_v2, ios_select_mem_info } = useIOSPay()
  const { mem_info = none } = member_info_ios_v2 ?? {}
  const choose = (index: number) => {
    const card = mem_info[index]
    // An index without a card neither changes the selection nor records a move.
    if (!card) return
    dispatch?.({ type: 'set-ios-select-mem-info', payload: { value: card } })
    ping('member_vip_center', {
      target_type: 'member_show',
      mem_id: card.mem_id,
      select_cnt: card.offer?.[0]?.cnt,
      is_move: 1,
    })
  }
  return <TopSwiperVipCard mem_info={mem_info} ios_select_mem_info={ios_select_mem_info} onSnapToItem={choose} />
})
