/*
 * Draws one way to pay as a radio row, and holds the names, signs and colours that such rows use.
 * The row does not know its neighbours: the list decides which one is chosen and passes that in,
 * and a tap is only reported through `onPress`.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import checkedMark from '@/resource/kit/choice/checked.png'
import { PayMethodListStyles } from '@/styles/member/PayMethodListStyles'

/** Who takes the money: what they are called, and their mark. */
export const payMethodLooks = {
  ali: { title: '支付宝支付', sign: '支', color: '#1677FF' },
  wx: { title: '微信支付', sign: '微', color: '#07A955' },
  huabei: { title: '花呗分期', sign: '花', color: '#0E7AE6' },
  balance: { title: '余额支付', sign: '余', color: '#AD6500' },
}

interface Props {
  /**
   * Takes one of the looks above, not a key, so each list can map its own names for pay types to
   * them, as `PayMethodList` does with `ali_app`.
   */
  look: (typeof payMethodLooks)[keyof typeof payMethodLooks]
  isChosen: boolean
  onPress: () => void
  /** After the title. */
  children?: ReactNode
}

/**
 * The two marks stay together in `marks`, and the row draws exactly one of them, by `isChosen`.
 */
const { PayMethodItem, PayMethodLeft, PayMethodIcon, PayMethodTitle, PayMethodRight, ...marks } = PayMethodListStyles
const { SignText } = makeParts(() => ({
  SignText: text({ fontSize: 12, lineHeight: 16, fontWeight: '600', color: '#fff' }),
}))

/** One way to pay. */
export const PayMethodRow = ({ look, isChosen, onPress, children }: Props) => (
  <PayMethodItem accessibilityRole="radio" accessibilityState={{ checked: isChosen }} onPress={onPress}>
    <PayMethodLeft>
      <PayMethodIcon color={look.color}>
        <SignText>{look.sign}</SignText>
      </PayMethodIcon>
      <PayMethodTitle>
        {look.title}
        {children}
      </PayMethodTitle>
    </PayMethodLeft>
    <PayMethodRight>
      {isChosen ? <marks.PayMethodChecked source={checkedMark} /> : <marks.PayMethodUnchecked />}
    </PayMethodRight>
  </PayMethodItem>
)
