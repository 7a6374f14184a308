/*
 * Shows the coin balance on a card with a button to recharge, and below it a row of entries that
 * lead to the member's gifts. Balance and wallet come from the caller and may arrive at different
 * times, so each has its own placeholder. Both the button and the entries navigate through
 * `openSchemaThrottle` with the page from the context.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import type { GiftWallet } from '@/page/growth/gift/giftApi'
import { headData, MallDian } from '@/page/growth/gift/giftEntries'
import ground from '@/resource/growth/gift/mall.png'

/**
 * Both values are optional so that the head can be drawn before either is loaded.
 */
interface Props {
  /** Nothing while nobody knows. */
  balance?: number
  /**
   * While it is missing the entries are still drawn and can be pressed. Only their counts read
   * "--", whatever `headData` gives for them.
   */
  wallet?: GiftWallet
}

/**
 * The card has a fixed height of 132, and the automatic top margin of `Rates` pushes that row to
 * its bottom. `overflow: 'hidden'` cuts the picture behind to the round corners. The entries share
 * the width evenly through `flex: 1`.
 */
const { Card, Behind, Ground, Coins, Label, Balance, Rates, Rate, Entries, Entry, Count, Title } = makeParts(
  tokens => ({
    Card: view({ height: 132, marginHorizontal: 16, padding: 16, borderRadius: 12, overflow: 'hidden' }),
    // Without room of its own, unlike the card: the device counts a share of what that leaves.
    Behind: view({ position: 'absolute', inset: 0 }),
    Ground: image({ width: '100%', height: '100%' }),
    Coins: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
    Label: text({ fontSize: 13, lineHeight: 18, color: '#FFE3EA' }),
    Balance: text({ fontSize: 32, lineHeight: 42, fontWeight: '600', color: '#fff' }),
    Rates: view({ flexDirection: 'row', gap: 16, marginTop: 'auto' }),
    Rate: text({ fontSize: 12, lineHeight: 17, color: '#fff' }),
    Entries: view({
      flexDirection: 'row',
      margin: 16,
      paddingVertical: 14,
      borderRadius: 12,
      backgroundColor: tokens['bg-card'],
    }),
    Entry: touchable({ flex: 1, alignItems: 'center' }),
    Count: text({ fontSize: 18, lineHeight: 26, fontWeight: '600', color: tokens['common-primary'] }),
    Title: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  }),
)

/** What the member has: coins, and gifts in three places. */
export function GiftMallHead({ balance, wallet }: Props) {
  // Supplies both the page to navigate from and the member's `u` for the targets of the entries. A
  // balance of 0 is shown as 0, since `??` replaces only null and undefined.
  const page = usePageContext()
  return (
    <>
      <Card>
        <Behind>
          <Ground source={ground} resizeMode="cover" />
        </Behind>
        <Label>栖点余额</Label>
        <Coins>
          <Balance>{balance ?? '--'}</Balance>
          <Button
            type="button_s_exact_white_round"
            onClick={() => openSchemaThrottle(page, screenRoute('KelcoinRechargePage'))}
          >
            充值
          </Button>
        </Coins>
        <Rates>
          {MallDian.map(({ type, count, title }) => (
            <Rate key={type}>{`${count} ${title}`}</Rate>
          ))}
        </Rates>
      </Card>
      <Entries>
        {headData(page.auth_info.u ?? '', wallet).map(({ type, count, title, target }) => (
          <Entry key={type} accessibilityRole="link" onPress={() => openSchemaThrottle(page, target)}>
            <Count>{wallet ? count : '--'}</Count>
            <Title>{title}</Title>
          </Entry>
        ))}
      </Entries>
    </>
  )
}
