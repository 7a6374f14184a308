import { PayMethodRow, payMethodLooks } from '@/page/member/pay/PayMethodRow'

const methods = [
  { key: 'ali_app', look: payMethodLooks.ali },
  { key: 'wx_app', look: payMethodLooks.wx },
] as const

interface Props {
  /** A pay type of the server, not a `PayMethod`. */
  select_pay_method?: string
  onMethodChange: (key: (typeof methods)[number]['key']) => void
}

/** The two ways to pay where the pay components' store is not. */
export const PayMethodList = ({ select_pay_method, onMethodChange }: Props) =>
  methods.map(({ key, look }) => (
    <PayMethodRow key={key} look={look} isChosen={key === select_pay_method} onPress={() => onMethodChange(key)} />
  ))
