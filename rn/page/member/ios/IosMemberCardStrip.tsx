/*
 * Draws the memberships held in the iOS pay context as a carousel of cards under a heading. The
 * strip takes `mem_info` from the context and hands each entry to `Card`, which wraps the shared
 * card face around a buy button. Pressing the button pays nothing here: it only navigates to the
 * member centre with the card's id.
 */
import { SnapCarousel } from '@/components/carousel/SnapCarousel'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { MemberCardFace } from '@/page/member/ios/MemberCardFace'
import { memberCardLook } from '@/page/member/ios/memberCardLook'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import { VIP_CARD_CHANNEL } from '@/page/member/ios/VIP_CARD_CHANNEL'
import type { VipCard } from '@/page/member/ios/VipCard'

const { Strip, Heading, Press, Pill, Label } = makeParts(tokens => ({
  Strip: view({ marginTop: 24 }),
  Heading: text({
    marginBottom: 12,
    paddingHorizontal: 16,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: '600',
    color: tokens['common-primary'],
  }),
  Press: touchable({}),
  Pill: part(AngleGradient, {
    alignItems: 'center',
    justifyContent: 'center',
    width: 76,
    height: 28,
    borderRadius: 18,
  }),
  Label: text({ fontSize: 13, fontWeight: '600' }),
}))

/**
 * The gradient runs from the top left to the bottom right; both points are fractions of the pill's
 * size.
 */
const corner = { x: 0, y: 0 }
const oppositeCorner = { x: 1, y: 1 }

function Card({ card }: { card: VipCard }) {
  const page = usePageContext()
  const { btn, btn_text } = memberCardLook(card.mem_id)
  // `target_mem_id` names the card to the page that opens, and `fr` tells it that the visit came
  // from this strip.
  const open = () =>
    openSchemaThrottle(
      page,
      screenRoute('VipCenter', { target_mem_id: card.mem_id, fr: VIP_CARD_CHANNEL.VIP_CENTER_DETAIL }),
    )
  return (
    <MemberCardFace card={card}>
      <Press accessibilityRole="button" hitSlop={8} onPress={open}>
        <Pill colors={btn} start={corner} end={oppositeCorner}>
          <Label style={{ color: btn_text }}>立即购买</Label>
        </Pill>
      </Press>
    </MemberCardFace>
  )
}

/** The memberships on sale, side by side. Each leads to its card in the member centre. */
export function IosMemberCardStrip() {
  // Until the member info is loaded the list defaults to empty, and the whole strip, heading
  // included, stays away.
  const { mem_info = [] } = useIOSPay().member_info_ios_v2 ?? {}
  if (mem_info.length === 0) return null
  return (
    <Strip>
      <Heading accessibilityRole="header">会员套餐</Heading>
      <SnapCarousel data={mem_info} itemWidth={345} keyExtractor={keyOf} renderItem={renderCard} />
    </Strip>
  )
}

/**
 * The place keeps keys apart even when two cards share a `mem_id` or have none.
 */
const keyOf = ({ mem_id }: VipCard, place: number) => `${place} ${mem_id}`
const renderCard = (card: VipCard) => <Card card={card} />
