/*
 * Two read-only rows for a purchase in coins: the balance the member holds, and the total that the
 * chosen offer costs.
 */
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import { PaySummaryListStyles } from '@/page/member/ios/PaySummaryListStyles'

const { List, ListItem, ListItemTitle, ListItemDesc, ListItemDescText } = PaySummaryListStyles

/** What the chosen offer takes of the member's coins. */
export function IOSCoinPaySummary() {
  // The inner `{}` stands in while no offer is chosen, so the total reads 0栖点 instead of failing;
  // a balance not loaded yet reads 0 as well.
  const { kel_coin_balance = 0, ios_select_offer_item: { cost = 0 } = {} } = useIOSPay()
  return (
    <List>
      <ListItem>
        <ListItemTitle>支付方式</ListItemTitle>
        <ListItemDesc>
          <ListItemDescText>{`栖点余额：${kel_coin_balance}栖点`}</ListItemDescText>
        </ListItemDesc>
      </ListItem>
      <ListItem>
        <ListItemTitle>合计</ListItemTitle>
        <ListItemDesc>
          <ListItemDescText bold>{`${cost}栖点`}</ListItemDescText>
        </ListItemDesc>
      </ListItem>
    </List>
  )
}
