/*
 * Builds example renderings of the member payment styles, grouped by the name of the style set and
 * then by a labelled state. The elements are created once, as this module loads, and stand in one
 * array that is the default export. The payment rows go through a shared component that takes its
 * style set as a prop, so two sets can be compared on the same content; the other examples are
 * written out in place. Texts and amounts are fixed here, and no button has a press handler.
 */
import { View } from 'react-native'
import type { Samples } from '@/components/sample/Samples'
import { useTheme } from '@/components/theme/useTheme'
import { Text } from '@/core/theme/Text'
import checked from '@/resource/kit/choice/checked.png'
import close from '@/resource/kit/icon/close.png'
import down from '@/resource/kit/icon/down.png'
import { HuabeiPlanStyles as Plans } from '@/styles/member/HuabeiPlanStyles'
import { MemberBarStyles as Bar } from '@/styles/member/MemberBarStyles'
import { MemberCardListStyles as Card } from '@/styles/member/MemberCardListStyles'
import { FixedPayMethodSectionStyles, PayMethodSectionStyles } from '@/styles/member/PayMethodSectionStyles'
import { TwoLineEntryStyles as Entry } from '@/styles/member/TwoLineEntryStyles'

/**
 * The path starts at the root and names no host, so whatever loads the image has to resolve it;
 * sign('bell') gives /api/pictures/sign/bell.svg.
 */
const sign = (name: string) => ({ uri: `/api/pictures/sign/${name}.svg` })

/**
 * Both payment sets are drawn by this one body, so any difference between the two states comes
 * from the styles alone. The prop is typed by PayMethodSectionStyles, which means the fixed set
 * must offer the same parts. The label takes flex: 1 and so pushes the coupon and the tick to the
 * right end of the row.
 */
function Methods({ sheet: Sheet }: { sheet: typeof PayMethodSectionStyles }) {
  const { tokens } = useTheme()
  return (
    <Sheet.Container>
      <View style={row}>
        <Sheet.Icon source={sign('briefcase')} />
        <Text style={{ flex: 1, color: tokens['common-primary'] }}>余额支付</Text>
        <Sheet.CouponIcon source={sign('bell')} resizeMode="contain" />
        <Sheet.SelectedIcon source={checked} />
      </View>
      <Sheet.SelectMore>
        <Sheet.SelectMoreText>更多支付方式</Sheet.SelectMoreText>
        <Sheet.SelectMoreImage source={down} tintColor={tokens['common-tertiary']} />
      </Sheet.SelectMore>
    </Sheet.Container>
  )
}
/**
 * Has to stay above the samples array, whose icon example reads it while the module loads; Methods
 * reads it only when it renders. Without as const the values would widen to string, which the
 * style types refuse.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const

/**
 * The instalment example splits 784 evenly and rounds to two decimals: 261.33 for 3, 130.67 for 6
 * and 65.33 for 12, with only the first marked as chosen. The fee line is fixed text and does not
 * follow the count. Names serve as keys in the mapped lists, so they must differ within a list.
 */
const samples: Samples[] = [
  {
    name: 'PayMethodSectionStyles',
    states: {
      随窗口: <Methods sheet={PayMethodSectionStyles} />,
      固定: <Methods sheet={FixedPayMethodSectionStyles} />,
    },
  },
  {
    name: 'HuabeiPlanStyles',
    states: {
      三期: (
        <Plans.HuaBeiSelectGroupStyle>
          <Plans.HuaBeiSelectItemGroupStyle>
            {[3, 6, 12].map(count => (
              <Plans.HuaBeiSelectItemStyle key={count} chosen={count === 3}>
                <Plans.HuaBeiSelectItemTitleStyle>
                  ￥{(784 / count).toFixed(2)}
                  <Plans.HuaBeiSelectItemTitleStyle unit>{` × ${count}期`}</Plans.HuaBeiSelectItemTitleStyle>
                </Plans.HuaBeiSelectItemTitleStyle>
                <Plans.HuaBeiSelectItemDescStyle>每期含手续费 ¥4.7</Plans.HuaBeiSelectItemDescStyle>
              </Plans.HuaBeiSelectItemStyle>
            ))}
          </Plans.HuaBeiSelectItemGroupStyle>
        </Plans.HuaBeiSelectGroupStyle>
      ),
    },
  },
  {
    name: 'TwoLineEntryStyles',
    states: {
      两项: (
        <>
          {['极速联系', '人脉解锁'].map((name, place) => (
            <Entry.Container key={name} isFirst={place === 0}>
              <Entry.Body>
                <Entry.LineWrapper>
                  <Entry.Line1Text>{name}</Entry.Line1Text>
                </Entry.LineWrapper>
                <Entry.LineWrapper>
                  <Entry.Line2Text>每月 5 次</Entry.Line2Text>
                </Entry.LineWrapper>
              </Entry.Body>
            </Entry.Container>
          ))}
        </>
      ),
    },
  },
  {
    name: 'MemberCardListStyles',
    states: {
      两张: (
        <Card.CardList>
          {['商务会员', 'VIP会员'].map(name => (
            <Card.Main key={name}>
              <Card.Title>{name}</Card.Title>
              <Card.SubTitle>每天多 20 次打招呼的机会</Card.SubTitle>
            </Card.Main>
          ))}
        </Card.CardList>
      ),
    },
  },
  {
    name: 'MemberBarStyles',
    states: {
      图标: (
        <Bar.PlainBlock>
          <View style={row}>
            <Bar.IconButton accessibilityLabel="关闭">
              <Bar.Icon source={close} tintColor="#AFB1BC" />
            </Bar.IconButton>
            <Bar.IconButton apart accessibilityLabel="展开">
              <Bar.Icon source={down} tintColor="#AFB1BC" />
            </Bar.IconButton>
          </View>
        </Bar.PlainBlock>
      ),
      底栏: (
        <Bar.BottomBar>
          <Card.Title>共 2 项</Card.Title>
        </Bar.BottomBar>
      ),
    },
  },
]
export default samples
