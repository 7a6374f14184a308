/*
 * Holds the fixed purchase terms and offers them in two frames: a plain padded block and a member
 * centre card. Both show the same prepared elements, so a change to the wording reaches both.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { VipCenterCard } from '@/page/member/ios/VipCenterCard'

/**
 * Each line is also its own React key below, so no two may be equal.
 */
const lines = [
  '1.付款时向您的 Apple ID 账户收取费用',
  '2.订阅到期或免费试用结束前 24 小时内，将按页面价格自动续订所选套餐时长；同一 Apple ID 仅能享有一次免费试用资格',
  '3.如需取消自动续订需在当前订阅周期结束至少 24 小时以前在 iTunes Store 设置中关闭自动续订服务',
]

/**
 * `Base` is spread first in `Title`, which lets the bold weight replace the 400 from it.
 */
const { DescWrap, Title, Text } = makeParts((tokens, isDark) => {
  const Base = {
    fontSize: scaleSize(26),
    lineHeight: scaleSize(42),
    fontWeight: '400',
    color: isDark ? tokens['common-tertiary'] : '#b1b6c1',
  } as const
  return {
    DescWrap: view({ paddingHorizontal: scaleSize(32), paddingTop: scaleSize(24) }),
    Title: text({ ...Base, flexGrow: 1, fontWeight: 'bold' }),
    Text: text(Base),
  }
})

/**
 * Built once when the module loads, so it has to stand below `lines` and the parts it uses.
 */
const words = (
  <>
    <Title>购买须知</Title>
    {lines.map(line => (
      <Text key={line}>{line}</Text>
    ))}
  </>
)

interface Props {
  style?: StyleProp<ViewStyle>
}

/** What Apple wants to be said about subscriptions. */
export const IosPurchaseNotice = ({ style }: Props) => <DescWrap style={style}>{words}</DescWrap>

/** The same on a card of the member centre. */
export const VipCenterPurchaseNotice = ({ clearCardPadding, style }: Props & { clearCardPadding?: boolean }) => (
  <VipCenterCard clearCardPadding={clearCardPadding} cardStyle={style} bodyStyle={growing}>
    {words}
  </VipCenterCard>
)

/**
 * It can stand below its user because the component reads it only on rendering, after the module
 * has loaded.
 */
const growing = { flexGrow: 1, flexShrink: 0 }
