/*
 * Shows small membership pieces with made-up content: a chip, payment rows, offers, a tip and
 * tags. Each entry of the list names a style set and gives its states, some wrapped by onStage and
 * some as bare elements. The payment rows borrow their text part from the chip's styles, so a
 * change to that text shows in them as well.
 */
import { Text, View } from 'react-native'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import right from '@/resource/kit/icon/right.png'
import coin from '@/resource/member/centre/coin.png'
import { MemberTagStyles as Tag } from '@/styles/member/MemberTagStyles'
import { OfferListStyles as Offers } from '@/styles/member/OfferListStyles'
import { OneLineChipStyles as Chip } from '@/styles/member/OneLineChipStyles'
import { SpreadRowStyles as Row } from '@/styles/member/SpreadRowStyles'
import { TipRowStyles as Tip } from '@/styles/member/TipRowStyles'

/**
 * Used as labels and as React keys, so each must differ from the others and from the two names the
 * swiping sample adds. The still row marks its last item with place === 2, which fits exactly
 * three offers: with a fourth, the mark would stay on the third unless that number moves too.
 */
const offers = ['连续包月', '3个月', '12个月']
/**
 * Without "as const", textAlign would widen to string, and the style of a Text accepts only
 * certain words there. The look is shared by both offer samples, so their items differ just by the
 * parts around them.
 */
const offerLook = { padding: 12, textAlign: 'center', color: '#AD6500', backgroundColor: '#FCF6ED' } as const

/**
 * Variants are chosen by place: the first payment row is isFirst and gets 16 above its body of 80,
 * the second gets 8, so the rows are 96 and 88 high and the pair 184. The swiping offers are five,
 * the three shared ones and two more, and each is marked is_slim_item. In the tip, the left side
 * has flex 1 and its text may shrink, so a longer text wraps before it pushes the button out.
 */
const samples: Samples[] = [
  {
    name: 'OneLineChipStyles',
    states: {
      一行: (
        <Chip.Wrapper>
          <Chip.Main>
            <Chip.Icon source={coin} />
            <Chip.UserText numberOfLines={1}>陈思远等 12 位同行</Chip.UserText>
            <Chip.MoreText>正在使用</Chip.MoreText>
            <Chip.MoreIcon source={right} tintColor="#9a9dab" />
          </Chip.Main>
        </Chip.Wrapper>
      ),
    },
  },
  {
    name: 'SpreadRowStyles',
    states: {
      两行: onStage(
        <View>
          {['微信支付', '支付宝'].map((name, place) => (
            <Row.Container key={name} isFirst={place === 0}>
              <Row.Body>
                <Row.LeftWrapper>
                  <Chip.CommonText>{name}</Chip.CommonText>
                </Row.LeftWrapper>
                <Row.RightWrapper>
                  <Chip.CommonText>推荐</Chip.CommonText>
                </Row.RightWrapper>
              </Row.Body>
            </Row.Container>
          ))}
        </View>,
      ),
    },
  },
  {
    name: 'OfferListStyles',
    states: {
      一排: onStage(
        <Offers.OfferListNoSwiperContainer>
          {offers.map((name, place) => (
            <Offers.OfferListItemNoSwiper key={name} is_last={place === 2}>
              <Text style={offerLook}>{name}</Text>
            </Offers.OfferListItemNoSwiper>
          ))}
        </Offers.OfferListNoSwiperContainer>,
      ),
      可滑动: onStage(
        <Offers.OfferListUseSwiperContainer>
          {[...offers, '学生专享', '6个月'].map(name => (
            <Offers.OfferItemSwiper key={name} is_slim_item>
              <Text style={offerLook}>{name}</Text>
            </Offers.OfferItemSwiper>
          ))}
        </Offers.OfferListUseSwiperContainer>,
      ),
    },
  },
  {
    name: 'TipRowStyles',
    states: {
      有图标: (
        <Tip.TouchableMain>
          <Tip.Left>
            <Tip.Icon source={coin} />
            <Tip.Desc>你有一张会员优惠券即将过期</Tip.Desc>
          </Tip.Left>
          <Tip.Btn>
            <Tip.BtnText>去使用</Tip.BtnText>
          </Tip.Btn>
        </Tip.TouchableMain>
      ),
    },
  },
  {
    name: 'MemberTagStyles',
    inline: true,
    states: {
      描边: (
        <Tag.SolidTag>
          <Tag.SolidTagText>产品总监</Tag.SolidTagText>
        </Tag.SolidTag>
      ),
      底色: (
        <Tag.FilledTag>
          <Tag.FilledTagText>产品总监</Tag.FilledTagText>
        </Tag.FilledTag>
      ),
    },
  },
]

export default samples
