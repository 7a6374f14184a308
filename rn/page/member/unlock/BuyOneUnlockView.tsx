/*
 * Draws the page of packs from its props alone and holds no state: each press goes up through a
 * callback and comes back as a new `chosen` or `payMethod`. Whether there is a chosen pack decides
 * the layout. With one, the packs, the ways to pay and the foot with the button appear; without
 * one, a line says that nothing can be bought. While an order is on its way the choices are locked
 * and the button shows that it is sending.
 */
import { Image } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'
import { PayMethod } from '@/page/member/pay/model/payTypes'
import { yuanText } from '@/page/member/pay/model/yuanText'
import { PayMethodRow, payMethodLooks } from '@/page/member/pay/PayMethodRow'
import { OfferItemCard } from '@/page/member/pay/part/OfferItemCard'
import { SectionCard } from '@/page/member/pay/part/SectionCard'
import { AliPayRandomDiscountTip } from '@/page/member/unlock/AliPayRandomDiscountTip'
import type { UnlockPack } from '@/page/member/unlock/useSkuData'
import outOfReach from '@/resource/member/outOfReach.png'
import { memberColor } from '@/styles/member/memberColor'

interface Props {
  /**
   * Shows only together with a chosen pack, so an empty shop names no price.
   */
  price_text?: string
  /**
   * Undefined leaves the line out, while 0 is a real answer and shows as 当前剩余 0 次.
   */
  left?: number
  /**
   * `equity_cnt` is the key of each pack, so no two packs may have the same count.
   */
  goods: readonly UnlockPack[]
  /**
   * Must be the very object from `goods`, since the mark is set by `pack === chosen`; an equal
   * copy would leave every pack unmarked. Its `cost` goes on the button, and without a cost the
   * label is just 立即支付.
   */
  chosen?: UnlockPack
  onChoose: (pack: UnlockPack) => void
  payMethod: PayMethod
  onPayMethod: (method: PayMethod) => void
  /** An order is on its way: nothing else can be chosen. */
  isPaying: boolean
  /**
   * Reached only from the foot, which exists only with a chosen pack.
   */
  onPay: () => void
}

/**
 * `locked` turns off touches for the packs and the ways to pay alone. The scroll view around them
 * and the foot below stay outside it, so the page can still be scrolled during a payment.
 */
const { Whole, Scroll, Choices, Head, Title, Price, Left, Packs, None, Foot } = makeParts((tokens, isDark) => ({
  Whole: view({ flex: 1 }),
  Scroll: scrollView({ flex: 1, padding: 16 }),
  Choices: view({ gap: 12 }, { locked: { pointerEvents: 'none' } }),
  Head: view({ alignItems: 'center', paddingBottom: 20 }),
  Title: text({ marginTop: 8, fontSize: 18, lineHeight: 26, fontWeight: '600', color: tokens['common-primary'] }),
  Price: text({
    marginTop: 4,
    fontSize: 14,
    lineHeight: 20,
    color: isDark ? memberColor.champagne : memberColor.gold,
  }),
  Left: text({ marginTop: 4, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Packs: view({ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 }),
  None: text({ paddingVertical: 24, fontSize: 14, textAlign: 'center', color: tokens['common-secondary'] }),
  Foot: view({
    paddingTop: 12,
    paddingHorizontal: 16,
    paddingBottom: calcPaddingBottom(),
    backgroundColor: tokens['bg-card'],
  }),
}))

/**
 * The order here is the order on the page. The tip may draw nothing, as it depends on a server
 * variable, and the row stays usable either way.
 */
const methods = [
  { method: PayMethod.Wx, look: payMethodLooks.wx },
  { method: PayMethod.Ali, look: payMethodLooks.ali, tip: <AliPayRandomDiscountTip /> },
]

/** Packs of unlocks, how to pay for one, and the button that does. */
export const BuyOneUnlockView = ({
  price_text,
  left,
  goods,
  chosen,
  onChoose,
  payMethod,
  onPayMethod,
  isPaying,
  onPay,
}: Props) => (
  <Whole>
    <Scroll>
      <Head>
        <Image source={outOfReach} style={picture} />
        <Title>解锁人脉，直接查看对方主页</Title>
        {chosen && price_text ? <Price>{price_text}</Price> : null}
        {left === undefined ? null : <Left>{`当前剩余 ${left} 次`}</Left>}
      </Head>
      <Choices locked={isPaying}>
        {chosen ? (
          <>
            <Packs accessibilityRole="radiogroup">
              {goods.map(pack => (
                <OfferItemCard key={pack.equity_cnt} item={pack} isChosen={pack === chosen} onChoose={onChoose} />
              ))}
            </Packs>
            <SectionCard no_padding>
              {methods.map(({ method, look, tip }) => (
                <PayMethodRow
                  key={method}
                  look={look}
                  isChosen={method === payMethod}
                  onPress={() => onPayMethod(method)}
                >
                  {tip}
                </PayMethodRow>
              ))}
            </SectionCard>
          </>
        ) : (
          <None>暂无可购买的解锁包</None>
        )}
      </Choices>
    </Scroll>
    {chosen ? (
      <Foot>
        <Button type="button_xl_block_gold_round" sending={isPaying} onClick={onPay}>
          {`立即支付${chosen.cost === undefined ? '' : ` ${yuanText(chosen.cost, 0)}`}`}
        </Button>
      </Foot>
    ) : null}
  </Whole>
)

/**
 * Declared below its use, which works because it is read only when the view renders, after the
 * whole module has run.
 */
const picture = { width: 155, height: 120 }
