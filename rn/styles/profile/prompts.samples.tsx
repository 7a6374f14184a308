/*
 * Shows pages and cards that tell the reader something or ask for a step, together with two kinds
 * of rows. Whole pages and prompts are constants, and the rows come from functions that take their
 * texts and colours. Screens are set on onStage with a height, while the rows are gathered in the
 * exported list, which runs the functions as the module loads and so comes last.
 */
import { View } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { onLight } from '@/components/sample/onLight'
import { onStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { washPicture } from '@/components/sample/washPicture'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import desk from '@/resource/kit/scene/desk.png'
import skyline from '@/resource/kit/scene/skyline.png'
import quiet from '@/resource/kit/state/quiet.png'
import { CardItemListStyles as list } from '@/styles/profile/CardItemListStyles'
import { DarkCardPageStyles as dark } from '@/styles/profile/DarkCardPageStyles'
import { GradientButtonCardStyles as card } from '@/styles/profile/GradientButtonCardStyles'
import { IconLinkRowStyles as row } from '@/styles/profile/IconLinkRowStyles'
import { IllustratedStatePageStyles as state } from '@/styles/profile/IllustratedStatePageStyles'
import { ImagePromptStyles as prompt } from '@/styles/profile/ImagePromptStyles'

/**
 * The avatars are placed absolutely and take no room, so Empty is laid out as if they were not
 * there. Two are shown to let the size and the gap of 8 be seen.
 */
const darkPage = (
  <dark.Wrapper>
    <View style={{ position: 'absolute', flexDirection: 'row', gap: 8, padding: 16 }}>
      <dark.Avatar source={{ uri: people.elite.avatar }} />
      <dark.Avatar source={{ uri: people.vip.avatar }} />
    </View>
    <dark.Empty>
      <dark.EmptyText>今日已看完, 明天再来吧</dark.EmptyText>
    </dark.Empty>
  </dark.Wrapper>
)

/**
 * BarView comes after Bar and would catch touches wherever it covers the close button;
 * pointerEvents "none" lets them through to it. Without that the title could block closing. Button
 * is wrapped in a KTTouchableOpacity, which does the fading on press.
 */
const statePage = (
  <state.Main>
    <state.Bar>
      <KTTouchableOpacity accessibilityLabel="关闭">
        <state.Close source={iconPictures.close} tintColor="#1C1E21" />
      </KTTouchableOpacity>
    </state.Bar>
    <state.BarView pointerEvents="none">
      <state.BarTitle>职业档案</state.BarTitle>
    </state.BarView>
    <state.Content>
      <state.Bg source={quiet} resizeMode="contain" />
      <state.Title>档案正在审核</state.Title>
      <state.Desc>一般一个工作日内有结果，通过后会发消息告诉你</state.Desc>
      <KTTouchableOpacity>
        <state.Button>
          <state.BtnText>知道了</state.BtnText>
        </state.Button>
      </KTTouchableOpacity>
    </state.Content>
  </state.Main>
)

/**
 * Gradient stops in order, from the lighter blue to the darker.
 */
const blue = ['#3B7AFF', '#0052FF']
/**
 * BackgroundImage is written before ContentOverlay so that the content is painted on top of it.
 * The first line is made of three texts, as each has its own colour; the spaces inside the first
 * and third keep the number apart from the words, so trimming them would join the pieces.
 */
const gradientCard = (
  <card.Wrapper>
    <card.BackgroundImage source={washPicture('#DDE8FF', '#FFFFFF', [393, 620])} />
    <card.ContentOverlay>
      <card.Illustration source={desk} resizeMode="contain" />
      <card.Description>
        <card.DescriptionLine>
          <card.DescriptionText style={{ color: '#15161F' }}>已有 </card.DescriptionText>
          <card.DescriptionText style={{ color: '#0052FF' }}>1,268 位</card.DescriptionText>
          <card.DescriptionText style={{ color: '#15161F' }}> 产品经理写下了自己的成长经历</card.DescriptionText>
        </card.DescriptionLine>
        <card.DescriptionLine>
          <card.DescriptionText style={{ color: '#6E727A' }}>写一段你的，让合适的机会先看到你</card.DescriptionText>
        </card.DescriptionLine>
      </card.Description>
      <KTTouchableOpacity>
        <card.ButtonLinearGradient colors={blue}>
          <card.ButtonText>开始写</card.ButtonText>
        </card.ButtonLinearGradient>
      </KTTouchableOpacity>
    </card.ContentOverlay>
  </card.Wrapper>
)

/**
 * Here the button is itself a part that holds its text, with no touchable around it, unlike in
 * statePage and gradientCard.
 */
const imagePrompt = (
  <prompt.Main>
    <prompt.Title>把名片换成新的</prompt.Title>
    <prompt.SubTitle>换了工作，别人看到的还是旧公司</prompt.SubTitle>
    <prompt.Img source={skyline} resizeMode="contain" />
    <prompt.Btn>
      <prompt.BtnText>去更新</prompt.BtnText>
    </prompt.Btn>
  </prompt.Main>
)

/**
 * The ground colours the box and the ink tints the icon in it, so pass them as a matching pair,
 * such as #E8EFFF with #0052FF. The title is held to one line, which the long third sample puts to
 * the test. Separator is part of the row, so the last row has one too.
 */
const linkRow = (kind: keyof typeof iconPictures, ground: string, ink: string, title: string) => (
  <row.Container>
    <row.Content>
      <row.IconContainer style={{ backgroundColor: ground }}>
        <row.Icon source={iconPictures[kind]} tintColor={ink} />
      </row.IconContainer>
      <row.TextContainer>
        <row.Title numberOfLines={1}>{title}</row.Title>
      </row.TextContainer>
      <row.ArrowIcon source={iconPictures.right} tintColor="#AFB1BC" />
    </row.Content>
    <row.Separator />
  </row.Container>
)

/**
 * Note and action share an inner row, so the title is laid out against the two of them as one
 * block. Unlike linkRow it draws no line: the caller puts a Split between items, which makes two
 * for three items and none after the last.
 */
const item = (title: string, note: string, action: string) => (
  <list.CardItem>
    <list.Title>{title}</list.Title>
    <View style={{ flexDirection: 'row', alignItems: 'center' }}>
      <list.SubTitle>{note}</list.SubTitle>
      <list.Action>{action}</list.Action>
    </View>
  </list.CardItem>
)

/**
 * Row samples mix short and long texts, so that cutting or wrapping shows next to the ordinary
 * case. The card list gets a grey ground to make its edges visible, and linkRow calls stand in a
 * fragment because a state holds a single element.
 */
const samples: Samples[] = [
  { name: 'DarkCardPageStyles', states: { 看完了: onStage(darkPage, 420) } },
  { name: 'IllustratedStatePageStyles', states: { 审核中: onStage(statePage, 680) } },
  { name: 'GradientButtonCardStyles', states: { 平常: onStage(gradientCard) } },
  { name: 'ImagePromptStyles', states: { 平常: onLight(imagePrompt) } },
  {
    name: 'IconLinkRowStyles',
    states: {
      几行: onLight(
        <>
          {linkRow('building', '#E8EFFF', '#0052FF', '公司认证')}
          {linkRow('comment', '#FFF1DB', '#E58A00', '同事对我的评价')}
          {linkRow('link', '#E3F7EC', '#1E9E5A', '个人作品集、开源项目和公开发表过的文章')}
        </>,
      ),
    },
  },
  {
    name: 'CardItemListStyles',
    states: {
      三项: onLight(
        <list.CardWrapper>
          {item('手机号', '138****6021', '更换')}
          <list.Split />
          {item('用来接收面试邀请和录用通知的工作邮箱', '未验证', '去验证')}
          <list.Split />
          {item('微信', '已绑定', '解绑')}
        </list.CardWrapper>,
        { ground: '#F4F5FA' },
      ),
    },
  },
]
export default samples
