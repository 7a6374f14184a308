import { PayMethodRow, payMethodLooks } from '@/page/member/pay/PayMethodRow'

/** By the pay types of the server, in the order in which members are offered them. */
const looks = {
  ali_app: payMethodLooks.ali,
  wx_app: payMethodLooks.wx,
  balance: payMethodLooks.balance,
}
type PayType = keyof typeof looks

interface Props {
  /** A pay type of the server, not a `PayMethod`. */
  select_pay_method?: string
  onMethodChange: (key: PayType) => void
  /** What takes the money for this order. */
  pay_types?: readonly (string | undefined)[]
}

const both = ['ali_app', 'wx_app']

/** The ways to pay where the pay components' store is not. */
export const PayMethodList = ({ select_pay_method, onMethodChange, pay_types = both }: Props) =>
  (Object.keys(looks) as PayType[])
    .filter(key => pay_types.includes(key))
    .map(key => (
      <PayMethodRow
        key={key}
        look={looks[key]}
        isChosen={key === select_pay_method}
        onPress={() => onMethodChange(key)}
      />
    ))
