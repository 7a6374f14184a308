/*
 * Gathers example states of four small parts of the unlock pages into one list. Two are written
 * out as ready elements under named states, the other two leave it to `samplesOf` to build them
 * from a component and its props.
 */
import { View } from 'react-native'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { AliPayRandomDiscountTip } from '@/page/member/unlock/AliPayRandomDiscountTip'
import { EquityBillLink } from '@/page/member/unlock/EquityBillLink'
import { EquityHero } from '@/page/member/unlock/EquityHero'
import { EquityLeftNum } from '@/page/member/unlock/EquityLeftNum'

/**
 * `flex-start` keeps the element at its own width; a column would otherwise stretch it across the
 * brown ground.
 */
const onBrown = (element: React.JSX.Element) => (
  <View style={{ alignItems: 'flex-start', padding: 12, backgroundColor: '#33231B' }}>{element}</View>
)

const samples: Samples[] = [
  samplesOf(EquityHero, { 限时: {} }),
  {
    name: 'EquityBillLink',
    states: { 深色: onBrown(<EquityBillLink />), 浅色: onBrown(<EquityBillLink theme="light" />) },
  },
  {
    name: 'EquityLeftNum',
    states: { 用完了: onBrown(<EquityLeftNum />), 十万: onBrown(<EquityLeftNum left={100_000} />) },
  },
  samplesOf(AliPayRandomDiscountTip, { 有优惠: {} }, { inline: true }),
]
export default samples
