/*
 * Shows the golden membership pieces: a page of benefits, a banner and a popup. Two small builders
 * make the page and the banner from their words, so that states of one piece differ in content and
 * not in structure. Two of the pictures are drawn here as SVG text and handed to the parts as
 * image sources; the rest are imported or named by a path. Two parts made on the spot serve the
 * page sample alone.
 */
import { View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'
import { svgPicture } from '@/components/sample/svgPicture'
import close from '@/resource/kit/icon/close.png'
import right from '@/resource/kit/icon/right.png'
import placeholder from '@/resource/kit/people/ground.png'
import desk from '@/resource/kit/scene/desk.png'
import { GoldBannerCardStyles as Banner } from '@/styles/member/GoldBannerCardStyles'
import { GoldButtonPopupStyles as Popup } from '@/styles/member/GoldButtonPopupStyles'
import { GoldGroupPageStyles as Page } from '@/styles/member/GoldGroupPageStyles'

/**
 * Width and height set just the coordinates of the viewBox; the size on screen comes from the part
 * that shows the picture. With preserveAspectRatio "none" the drawing stretches to fill that box,
 * even if its proportions differ. The content goes in as it is, so it has to be valid SVG markup.
 */
const drawing = (width: number, height: number, content: string) =>
  svgPicture(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" preserveAspectRatio="none">${content}</svg>`,
  )

/**
 * A pale rectangle fills the whole 343 by 80. Over it a curve rises from the bottom edge at x 200
 * to the top right corner, and the path closes down the right side and along the bottom, so the
 * darker gold stays at the right.
 */
const ground = drawing(
  343,
  80,
  '<rect width="343" height="80" fill="#FBEBD0"/><path d="M200 80Q260 10 343 0V80z" fill="#F3D6A6" opacity="0.6"/>',
)
/**
 * The anchor is the middle of the text, and x 118 is about half of 237, so the words are centred.
 */
const title = drawing(
  237,
  33,
  '<text x="118" y="27" text-anchor="middle" font-family="sans-serif" font-size="28" font-weight="bold" fill="#573300">VIP 7 DAYS</text>',
)

/**
 * The key is the label and the value the name in the picture's path: 提醒 loads
 * /api/pictures/sign/bell.svg. The order here is the order on the page.
 */
const entries = { 简历: 'briefcase', 人脉: 'people', 曝光: 'rocket', 提醒: 'bell' }
/**
 * The keys are the titles on the page and also the names by which groupPage picks its groups.
 */
const groups = {
  找工作: '投递后优先被招聘者看到，还能知道谁看过你的简历。',
  拓人脉: '每天多 20 次打招呼的机会，直接联系二度人脉。',
  看行业: '查看公司的薪资范围、面试经验和员工去向。',
}

/**
 * The fixed height with hidden overflow cuts the page off at 480, however many groups it holds.
 */
const { Ground, Words } = makeParts((tokens, isDark) => ({
  Ground: view({ height: 480, overflow: 'hidden', backgroundColor: isDark ? tokens['bg-page'] : '#FBF3E6' }),
  Words: text({ fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/**
 * The names only filter: the groups come in the order of the object above, whatever the order of
 * the argument, and a name that isn't a key there adds nothing. The row of signs and the button
 * are the same for any names.
 */
const groupPage = (names: string[]) => (
  <Ground>
    <Page.TitleText>会员能帮你做什么</Page.TitleText>
    <Page.HeaderContainer>
      {Object.entries(entries).map(([name, sign]) => (
        <Page.HeaderItem key={name}>
          <Page.HeaderItemIcon source={{ uri: `/api/pictures/sign/${sign}.svg` }} />
          <Page.HeaderItemText>{name}</Page.HeaderItemText>
        </Page.HeaderItem>
      ))}
    </Page.HeaderContainer>
    <Page.Content>
      {Object.entries(groups)
        .filter(([name]) => names.includes(name))
        .map(([name, description]) => (
          <Page.GroupContainer key={name}>
            <Page.GroupTitle>{name}</Page.GroupTitle>
            <Words>{description}</Words>
          </Page.GroupContainer>
        ))}
    </Page.Content>
    <Page.BottomArea>
      <Page.ApplyButton>申请体验 7 天会员</Page.ApplyButton>
    </Page.BottomArea>
  </Ground>
)

/**
 * Takes both texts as parameters so that a short and a long pair can be tried in the very same
 * structure.
 */
const banner = (name: string, description: string) => (
  <Banner.Container>
    <Banner.Content>
      <Banner.Banner source={ground} />
      <Banner.Left>
        <Banner.Title>{name}</Banner.Title>
        <Banner.Desc>
          <Banner.DescText>{description}</Banner.DescText>
          <Banner.DescIcon source={right} tintColor="#AD6500" />
        </Banner.Desc>
      </Banner.Left>
      <Banner.Right>立即开通</Banner.Right>
    </Banner.Content>
  </Banner.Container>
)

/**
 * Object.keys(groups) asks for every group, so a group added above joins the second state by
 * itself. The placeholder state doesn't go through banner, as it has one picture in place of the
 * whole content. The popup stands on a white ground of fixed width, white in dark mode too, which
 * suits its title: that is a picture, and its brown can't follow the theme.
 */
const samples: Samples[] = [
  { name: 'GoldGroupPageStyles', states: { 一组: groupPage(['找工作']), 多组: groupPage(Object.keys(groups)) } },
  {
    name: 'GoldBannerCardStyles',
    states: {
      平常: banner('会员专享', '查看全部访客'),
      长文字: banner('开通会员，看看最近 90 天都有哪些人看过你的主页', '其中有 12 位招聘者和 8 位你想认识的同行'),
      占位: (
        <Banner.Container>
          <Banner.MockImg source={placeholder} />
        </Banner.Container>
      ),
    },
  },
  {
    name: 'GoldButtonPopupStyles',
    states: {
      平常: (
        <View style={{ alignSelf: 'center', width: 300, borderRadius: 12, backgroundColor: '#FFFFFF' }}>
          <Popup.Main>
            <Popup.CloseIcon source={close} tintColor="#AFB1BC" />
            <Popup.Title source={title} />
            <Popup.Subtitle>完善资料的奖励，今天起生效</Popup.Subtitle>
            <Popup.ContentIMG source={desk} resizeMode="contain" />
            <Popup.BtnWrapper>
              <Popup.Btn>
                <Popup.BtnText>收下</Popup.BtnText>
              </Popup.Btn>
            </Popup.BtnWrapper>
          </Popup.Main>
        </View>
      ),
    },
  },
]
export default samples
