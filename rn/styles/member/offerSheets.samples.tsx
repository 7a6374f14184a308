/*
 * Shows what surrounds the buying of a membership: offers, video cards, rolling digits, chips,
 * tags, a payment panel, the band of the buy button and a list on a sheet. The constants before
 * the list hold what several states share, either as ready elements, as data to map over or as
 * small functions. The list then puts them into named states, wrapped by onStage or onLight where
 * a sample calls for it. Looks are switched by flags such as is_gold or isActive, which the
 * samples set by hand.
 */
import { View } from 'react-native'
import { onLight } from '@/components/sample/onLight'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import pointer from '@/resource/kit/icon/pointer.png'
import { BuyBandStyles as Band } from '@/styles/member/BuyBandStyles'
import { BuyButtonStyles as Buy } from '@/styles/member/BuyButtonStyles'
import { DigitRollerStyles as Roller } from '@/styles/member/DigitRollerStyles'
import { LightChipStyles as Chip } from '@/styles/member/LightChipStyles'
import { ListSheetStyles as Sheet } from '@/styles/member/ListSheetStyles'
import { OfferAreaStyles as Area } from '@/styles/member/OfferAreaStyles'
import { PaymentPanelStyles as Panel } from '@/styles/member/PaymentPanelStyles'
import { PlayCardStyles as Play } from '@/styles/member/PlayCardStyles'
import { SectionPageStyles as Section } from '@/styles/member/SectionPageStyles'
import { TagBarStyles as Tags } from '@/styles/member/TagBarStyles'

/**
 * One element used in three places, the offer area and both states of the band. React elements are
 * never changed once made, so sharing is fine, and a change here shows in all three.
 */
const buy = (
  <Buy.BuyButtonGroupStyle>
    <Buy.BuyButtonStyle>立即开通</Buy.BuyButtonStyle>
  </Buy.BuyButtonGroupStyle>
)

/**
 * Pairs of subtitle and title, in that order, as the sample takes them apart by position. The
 * title is the React key, so two videos can't share one.
 */
const videos = [
  ['如何找到你的', '职场贵人'],
  ['成为会员', '能加多少好友'],
]

/**
 * Each key is the text on a chip, and each value the flags for its look. The sample spreads the
 * same flags on the chip and on its text, since each is a part with a look of its own. The last
 * one sets two flags at once, to show green together with selected.
 */
const chips = {
  普通: {},
  金色: { is_gold: true },
  选中: { is_selected: true },
  绿色: { is_green: true, is_selected: true },
}

/**
 * The flag goes to the button and again to its text: they are separate parts, and a flag on one
 * doesn't reach the other. Leaving one out would mix the look of both states.
 */
const panel = (disabled: boolean) => (
  <Panel.PaymentPannel>
    <Panel.PaymentDes>升级会员，查看更多人才</Panel.PaymentDes>
    <Panel.PaymentButton disabled={disabled}>
      <Panel.PaymentButtonText disabled={disabled}>升级会员</Panel.PaymentButtonText>
    </Panel.PaymentButton>
  </Panel.PaymentPannel>
)

/**
 * The item is typed unknown, which can't be placed in a text directly, so String converts it. The
 * strings of the sample pass through unchanged, while a plain object would come out as [object
 * Object].
 */
const renderTitle = ({ item }: { item: unknown }) => <Section.Title>{String(item)}</Section.Title>

/**
 * The digits are their own React keys, which works for 1, 2 and 8 but not for a number that
 * repeats a digit, such as 118. In the tag bar, the first tag is active, and isActive is given to
 * the tag and to its text. isAndroid is set by hand there, so the text shows the line height of
 * scaleSize(54) on any platform. The empty items lie inside the scrolling row, so the space at the
 * ends moves with the tags. The list sheet has 140 left of its 180, below the padding of 40.
 */
const samples: Samples[] = [
  {
    name: 'OfferAreaStyles',
    states: {
      平常: (
        <View>
          <Area.Title>选择适合你的套餐</Area.Title>
          <Area.Desc>随时可以取消续费</Area.Desc>
          <Area.OfferListContainer />
          <Area.BuyBtnContainer>{buy}</Area.BuyBtnContainer>
        </View>
      ),
    },
  },
  {
    name: 'PlayCardStyles',
    states: {
      一排: onStage(
        <Play.Main style={{ paddingLeft: 16 }}>
          {videos.map(([subTitle, title]) => (
            <Play.CardBgWrap key={title}>
              <Play.CardBg source={{ uri: '' }}>
                <Play.SubTitle>{subTitle}</Play.SubTitle>
                <Play.TitleWrap>
                  <Play.Title numberOfLines={1}>{title}</Play.Title>
                </Play.TitleWrap>
              </Play.CardBg>
              <Play.Button>
                <Play.PlayIcon source={pointer} tintColor="#F7E3C6" />
                <Play.PlayText>播放</Play.PlayText>
              </Play.Button>
            </Play.CardBgWrap>
          ))}
        </Play.Main>,
      ),
      最后一张: (
        <Play.LastCard>
          <Play.LastCardText>没有更多了</Play.LastCardText>
        </Play.LastCard>
      ),
    },
  },
  {
    name: 'DigitRollerStyles',
    states: {
      三位: onLight(
        <Roller.Container style={{ marginLeft: 16 }}>
          {['1', '2', '8'].map(digit => (
            <Roller.NumberWrap key={digit}>
              <Roller.NumberItem>
                <Roller.NumberText is_active={digit === '8'}>{digit}</Roller.NumberText>
              </Roller.NumberItem>
            </Roller.NumberWrap>
          ))}
        </Roller.Container>,
      ),
    },
  },
  {
    name: 'LightChipStyles',
    states: {
      四种: (
        <Chip.Main>
          {Object.entries(chips).map(([words, look]) => (
            <Chip.LightItem key={words} {...look}>
              <Chip.LightItemText {...look}>{words}</Chip.LightItemText>
            </Chip.LightItem>
          ))}
        </Chip.Main>
      ),
    },
  },
  {
    name: 'TagBarStyles',
    states: {
      选中一个: onStage(
        <Tags.TagListView>
          <Tags.TagList>
            <Tags.EmptyItem />
            {['全部', '加好友', '极速联系', '立即沟通', '人脉解锁'].map((tag, place) => (
              <Tags.TagItem key={tag} isActive={place === 0}>
                <Tags.TagText isActive={place === 0} isAndroid>
                  {tag}
                </Tags.TagText>
              </Tags.TagItem>
            ))}
            <Tags.EmptyItem />
          </Tags.TagList>
        </Tags.TagListView>,
      ),
    },
  },
  { name: 'PaymentPanelStyles', states: { 可以升级: onStage(panel(false)), 不能升级: onStage(panel(true)) } },
  {
    name: 'BuyBandStyles',
    states: {
      在页面中: onStage(<Band.Main>{buy}</Band.Main>),
      在底部: onStage(<Band.Main is_bottom>{buy}</Band.Main>),
    },
  },
  {
    name: 'ListSheetStyles',
    states: {
      平常: onStage(
        <View style={{ height: 180, paddingTop: 40, backgroundColor: '#07105e' }}>
          <Sheet.Main>
            <Sheet.Content>
              <Sheet.StyledFlatList data={['消耗明细', '购买记录']} renderItem={renderTitle} />
            </Sheet.Content>
          </Sheet.Main>
        </View>,
      ),
    },
  },
]

export default samples
