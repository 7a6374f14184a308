/*
 * Lists what is left of each right in a panel and lets a press on one start buying more.
 * `useRefillEquityList` supplies both the list and the setter that takes the pressed right's type.
 * `EquityBuyModal` is given no props here, so the choice reaches it only through state that is
 * shared outside this component. With an empty list the panel is left out, but the modal stays
 * mounted.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { EquityBuyModal } from '@/page/member/ios/equity/EquityBuyModal'
import { EquityBillLink } from '@/page/member/unlock/EquityBillLink'
import { EquityLeftNum } from '@/page/member/unlock/EquityLeftNum'
import { useRefillEquityList } from '@/page/member/unlock/useRefillEquityList'
import { FoldableBenefitStyles } from '@/styles/member/FoldableBenefitStyles'
import { memberColor } from '@/styles/member/memberColor'

const { Container, Content, BenefitHeader, TopTitle } = FoldableBenefitStyles

/**
 * A third of the width each, so three rights fill a row. The refill label is plain text, because
 * the whole cell is what takes the press.
 */
const { Equity, Name, Refill } = makeParts(() => ({
  Equity: touchable({ alignItems: 'center', width: '33.33%', paddingVertical: 12, paddingHorizontal: 4 }),
  Name: text({ fontSize: 13, lineHeight: 18, textAlign: 'center', color: '#fff' }),
  Refill: text({
    marginTop: 8,
    paddingHorizontal: 14,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 24,
    color: memberColor.brown,
    backgroundColor: memberColor.champagne,
  }),
}))

/** What the member has left of each right, and where to buy more. */
export function EquityRefillSection() {
  // Pressing passes on the type alone, so two rights of one type lead to the same choice, although
  // each has a cell of its own.
  const { equity_list, setIosSelectEquity } = useRefillEquityList()
  return (
    <>
      {equity_list.length > 0 ? (
        <Container style={panel}>
          <BenefitHeader style={header}>
            <TopTitle accessibilityRole="header">我的权益</TopTitle>
            <EquityBillLink />
          </BenefitHeader>
          <Content>
            {equity_list.map(({ type, name, left }, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two may be of one type
              <Equity key={`${place} ${type}`} onPress={() => setIosSelectEquity(type)}>
                <EquityLeftNum left={left} />
                <Name>{name}</Name>
                <Refill>充值</Refill>
              </Equity>
            ))}
          </Content>
        </Container>
      ) : null}
      <EquityBuyModal />
    </>
  )
}

const panel = {
  marginBottom: 16,
  marginHorizontal: 16,
  paddingVertical: 8,
  borderRadius: 12,
  backgroundColor: '#33231B',
}
/**
 * Without `as const` the words would widen to `string`, which the style types do not accept.
 */
const header = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingRight: 0 } as const
