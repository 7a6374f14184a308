/*
 * Lists the trial gifts, each with its own button to claim it. The list and the claim use the same
 * SWR entry: a successful claim loads the list anew, and the new `is_drawn` disables the button.
 * No card keeps a claimed state of its own.
 */
import { Button } from '@/components/button/Button'
import { useSending } from '@/core/form/useSending'
import { type TryGift, useDrawTryGift, useGetTryGiftList } from '@/page/member/equity/tryGifts'
import { SectionCard } from '@/page/member/pay/part/SectionCard'
import { SubmitCardStyles } from '@/styles/member/SubmitCardStyles'

const { Main, LeftContainer, Icon, ContentWrap, Title, Line } = SubmitCardStyles

// The card has room of its own at both sides.
const within = { paddingVertical: 8, paddingHorizontal: 0 }

function TryGiftCard({ gift }: { gift: TryGift }) {
  const { drawTryGift } = useDrawTryGift()
  // `drawTryGift` catches a refusal and answers an empty record, so `send` sees no rejection.
  const { isSending, send } = useSending(() => drawTryGift(gift))
  // Only 1 counts as claimed; an absent value leaves the gift open to claim.
  const isDrawn = gift.is_drawn === 1
  return (
    <Main disabled accessibilityRole="none" style={within}>
      <LeftContainer>
        <Icon source={{ uri: gift.icon }} />
        <ContentWrap>
          <Title>{gift.title}</Title>
          {gift.desc ? <Line>{gift.desc}</Line> : null}
        </ContentWrap>
      </LeftContainer>
      <Button type="button_s_fixed_gold_round" disabled={isDrawn} sending={isSending} onClick={send}>
        {isDrawn ? '已领取' : '领取'}
      </Button>
    </Main>
  )
}

/** What members on trial may claim. Without gifts it takes no room. */
export function TryGiftList() {
  // The defaults serve while the list is loading and after a failed request, which answers an
  // empty record.
  const { title = '体验会员礼包', list = [] } = useGetTryGiftList()
  if (list.length === 0) return null
  return (
    <SectionCard title={title}>
      {list.map(gift => (
        <TryGiftCard key={gift.index} gift={gift} />
      ))}
    </SectionCard>
  )
}
