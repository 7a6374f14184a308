/*
 * Puts a button into the title bar that opens the membership payment page over the current one.
 * The member's card decides which membership is aimed at, and `fr` goes along both to that page
 * and to the exposure event.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { useMyCard } from '@/core/member/useMyCard'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { membershipFor } from '@/page/member/unlock/memberKinds'
import { memberColor } from '@/styles/member/memberColor'

/**
 * Ground and text change together with the dark mode, so that the label stays readable on either.
 */
export const { MemberButton, MemberButtonText } = makeParts((_tokens, isDark) => ({
  MemberButton: touchable({
    justifyContent: 'center',
    height: 28,
    marginRight: 12,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: isDark ? '#3D362B' : memberColor.cream,
  }),
  MemberButtonText: text({
    fontSize: 13,
    lineHeight: 18,
    fontWeight: '500',
    color: isDark ? memberColor.champagne : memberColor.brown,
  }),
}))

interface Props {
  /** Of the packs, in words. */
  price?: string
  /** The page does not know the price yet: the record that tells it waits. */
  loading: boolean
  /**
   * Where the visitor came from, passed on unchanged.
   */
  fr: string
}

/** Leads from single unlocks to a membership, which brings some every month. */
export function MemberPurchaseButton({ price, loading, fr }: Props) {
  // The target is worked out from the card at the moment of the press, not when the page opened.
  const page = usePageContext()
  const { data: card } = useMyCard()
  const open = () =>
    openSchemaThrottle(
      page,
      screenRoute('MemberPayPop', { target_mem_id: membershipFor(card), fr, animation_disabled: 1, transparent: 1 }),
    )
  // The event is recorded once, so it must not go out early: a record made before the price is
  // known could not be completed later.
  return (
    <ExposureTracker event="buy_one_unlock.top.mem_buy_btn" once exposure={!loading} extra={{ price, fr }}>
      <MemberButton activeOpacity={0.8} hitSlop={8} onPress={open}>
        <MemberButtonText>购买会员</MemberButtonText>
      </MemberButton>
    </ExposureTracker>
  )
}
