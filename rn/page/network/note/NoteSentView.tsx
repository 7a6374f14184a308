/*
 * Shows that the note was sent and, where a guide is given, an offer of membership with a button
 * to pay. The guide switches the offer text and the pay button together, so neither appears
 * without the other, while 完成 is there in both cases. What the buttons lead to is left to the
 * owner through onPay and onDone.
 */
import { Image } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import type { HighValueGuide } from '@/page/member/getHighValueGuide'
import sent from '@/resource/kit/choice/checked.png'

interface Props {
  /**
   * Its pay_button_text labels the pay button; if that is missing or empty, the label falls back
   * to 去开通.
   */
  guide?: HighValueGuide['high_value_guide']
  onPay: () => void
  onDone: () => void
}

const { Frame, Title, Offer, Buttons } = makeParts(tokens => ({
  Frame: view({ alignItems: 'center', paddingTop: 64, paddingHorizontal: 32 }),
  Title: text({ marginTop: 16, fontSize: 18, lineHeight: 25, fontWeight: '500', color: tokens['common-primary'] }),
  Offer: text({ marginTop: 8, fontSize: 14, lineHeight: 22, textAlign: 'center', color: tokens['common-secondary'] }),
  Buttons: view({ alignSelf: 'stretch', gap: 12, marginTop: 32 }),
}))

const iconStyle = square(48)

/** The note is out, and there is something for the member. */
export const NoteSentView = ({ guide, onPay, onDone }: Props) => (
  <Frame>
    <Image source={sent} style={iconStyle} />
    <Title>附言已发送</Title>
    {guide ? <Offer>开通会员，每月可以添加更多好友，也能直接联系想认识的人</Offer> : null}
    <Buttons>
      {guide ? (
        <Button type="button_xl_block_gold_round" onClick={onPay}>
          {guide.data?.pay_button_text || '去开通'}
        </Button>
      ) : null}
      <Button type="button_xl_block_gray_round" onClick={onDone}>
        完成
      </Button>
    </Buttons>
  </Frame>
)
