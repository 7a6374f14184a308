/*
 * Draws avatar groups, a friends card, a picture banner and a strip of cards with fixed data, so
 * that their style sheets can be seen in use. Small helpers turn texts and style variants into
 * elements, while the strip has a single form and is built once. The default export lists the
 * results under the name of the style sheet, with one labelled element per state, set on onLight
 * or onStage. That list calls the helpers while the module loads, so these constants have to stand
 * above it.
 */
import { Image, ImageBackground, ScrollView, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { iconPictures } from '@/components/icon/iconPictures'
import { onLight } from '@/components/sample/onLight'
import { onStage } from '@/components/sample/onStage'
import { faces } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { washPicture } from '@/components/sample/washPicture'
import { Text } from '@/core/theme/Text'
import { AvatarGroupStyles } from '@/styles/profile/AvatarGroupStyles'
import { CenteredAvatarGroupStyles } from '@/styles/profile/CenteredAvatarGroupStyles'
import friends from '@/styles/profile/FriendsCardStyles'
import { CARD_GAP_SIZE, HorizontalCardStyles as strip } from '@/styles/profile/HorizontalCardStyles'
import { TaggedBannerStyles as banner } from '@/styles/profile/TaggedBannerStyles'

/**
 * Takes the style sheet as an argument so that two sheets can be compared with the same content; a
 * sheet passed here needs the part names and props of AvatarGroupStyles. The picture address is
 * the React key, so the first five faces must differ from each other.
 */
const avatarGroup = (group: typeof AvatarGroupStyles) => (
  <group.ContentWrap>
    <group.TitleText>邀请他们来评价你</group.TitleText>
    <group.SubTitleText>和你共事超过一年的同事</group.SubTitleText>
    <group.AvatarsWrap>
      {faces.slice(0, 5).map(uri => (
        <group.AvatarImageView key={uri}>
          <group.AvatarImageBackground source={{ uri }} />
        </group.AvatarImageView>
      ))}
    </group.AvatarsWrap>
    <group.ButtonsWrap>
      <Button type="button_m_exact_gray_round">换一批</Button>
      <Button type="button_m_exact_blue_round">全部邀请</Button>
    </group.ButtonsWrap>
  </group.ContentWrap>
)

/**
 * The arrow style is passed in because the old and the new arrow are the one difference in styling
 * between the two states. Faces 5 to 8 are taken, which leaves out the five that avatarGroup uses.
 * Four avatars are drawn whatever the text says, even when it speaks of 18 friends, and a text too
 * long for one line is cut.
 */
const friendsCard = (text: string, arrow: object) => (
  <ImageBackground
    source={washPicture('#DCE7FF', '#EEF3FF')}
    imageStyle={{ borderRadius: 8 }}
    style={friends.cardImgBg}
  >
    <View style={friends.cardleft}>
      <View style={friends.avatarWrapper}>
        {faces.slice(5, 9).map(uri => (
          <Image key={uri} source={{ uri }} style={friends.friendAvatar} />
        ))}
      </View>
      <View style={friends.textWrapper}>
        <Text numberOfLines={1} style={friends.text}>
          {text}
        </Text>
      </View>
    </View>
    <Image source={iconPictures.right} tintColor="#15161F" style={arrow} />
  </ImageBackground>
)

/**
 * Spreads props onto BannerWrapper, so an empty object leaves both dimmed and viewportHeight unset
 * there. The picture keeps its height of 152 in each state; the sample with a viewportHeight of
 * 142 therefore asks for 10 less than the picture has.
 */
const taggedBanner = (tag: string, props: { dimmed?: boolean; viewportHeight?: number }) => (
  <banner.Container>
    <banner.BannerWrapper {...props}>
      <banner.BannerImage source={{ uri: '/api/pictures/post/51014/1.svg' }} style={{ height: 152 }} />
      <banner.FooterTagWrap>
        <banner.FooterTagGradient />
        <banner.FooterTagText>{tag}</banner.FooterTagText>
      </banner.FooterTagWrap>
    </banner.BannerWrapper>
  </banner.Container>
)

interface Card {
  title: string
  count: string
  rest: string
  /**
   * Tints the count alone, not the rest of the subtitle. It may be left out, as the third card
   * does, and cardStrip then puts in its own default.
   */
  colour?: string
  /**
   * The two colours go to washPicture in this order, as from and to.
   */
  ground: [string, string]
}

/**
 * Titles serve as React keys in cardStrip, so two cards must not share one.
 */
const cards: Card[] = [
  { title: '谁看过我', count: '12 位', rest: '新访客', colour: '#0052FF', ground: ['#DCE7FF', '#F2F6FF'] },
  { title: '职位推荐', count: '8 个', rest: '今天更新', colour: '#E56A00', ground: ['#FFE9CF', '#FFF8EE'] },
  { title: '校友圈', count: '3,402 位', rest: '校友在这里', ground: ['#D9F4E6', '#F1FBF6'] },
]

/**
 * The gap is a right margin on the card, left out on the last one: with three cards, indexes 0 and
 * 1 get CARD_GAP_SIZE and index 2 gets undefined, so the strip ends with just the 16 of padding.
 * The subtitle is two segments inside one text, which lets them share a line and be cut together;
 * the space in the template string keeps them apart, as in "12 位 新访客".
 */
const cardStrip = (
  <strip.Container>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ paddingHorizontal: 16 }}>
      {cards.map(({ title, count, rest, colour = '', ground: [from, to] }, index) => (
        <strip.CardTouchable key={title} margin_right={index < cards.length - 1 ? CARD_GAP_SIZE : undefined}>
          <strip.CardBackground source={washPicture(from, to, [280, 128])}>
            <strip.CardContent>
              <strip.TitleRow>
                <strip.Title numberOfLines={1}>{title}</strip.Title>
                <strip.ArrowIcon source={iconPictures.right} tintColor="#15161F" />
              </strip.TitleRow>
              <strip.SubtitleText numberOfLines={1}>
                <strip.SubtitleSegment text_color={colour}>{count}</strip.SubtitleSegment>
                <strip.SubtitleSegment>{` ${rest}`}</strip.SubtitleSegment>
              </strip.SubtitleText>
            </strip.CardContent>
          </strip.CardBackground>
        </strip.CardTouchable>
      ))}
    </ScrollView>
  </strip.Container>
)

const samples: Samples[] = [
  { name: 'AvatarGroupStyles', states: { 靠右: onLight(avatarGroup(AvatarGroupStyles)) } },
  { name: 'CenteredAvatarGroupStyles', states: { 居中: onLight(avatarGroup(CenteredAvatarGroupStyles)) } },
  {
    name: 'FriendsCardStyles',
    states: {
      新箭头: onLight(friendsCard('4 位好友也在云栈科技', friends.newarrow)),
      旧箭头: onLight(friendsCard('许念安等 18 位好友最近更新了自己的职业档案', friends.arrow)),
    },
  },
  {
    name: 'TaggedBannerStyles',
    states: {
      平常: onStage(taggedBanner('已有 236 人预约体检', {})),
      变淡: onStage(taggedBanner('预约已结束', { dimmed: true })),
      定高: onStage(taggedBanner('今晚八点放号，叫上同事一起来', { viewportHeight: 142 })),
    },
  },
  { name: 'HorizontalCardStyles', alsoCalled: ['CARD_GAP_SIZE'], states: { 三张: onStage(cardStrip) } },
]
export default samples
