/*
 * Puts the tab rows, strips, bars, banners and link cards on show with fixed words and pictures.
 * Small functions build the pieces from the style parts, and the list at the end places their
 * results on stages under the name of each style set. What a style set leaves to its page, such as
 * a height or a gap, is given here.
 */
import { Image, View } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { washPicture } from '@/components/sample/washPicture'
import hot from '@/resource/job/card/urgent.png'
import sent from '@/resource/job/detail/sent.png'
import gold from '@/resource/job/piece/goldStrip.png'
import { BadgeTabBarStyles as tabs } from '@/styles/job/BadgeTabBarStyles'
import { BannerBoxStyles as box } from '@/styles/job/BannerBoxStyles'
import { BannerStyles as banner } from '@/styles/job/BannerStyles'
import { GoldStripStyles as strip } from '@/styles/job/GoldStripStyles'
import { MoreTabRowStyles as more } from '@/styles/job/MoreTabRowStyles'
import { NavCardStyles as nav } from '@/styles/job/NavCardStyles'
import { SuccessBarStyles as success } from '@/styles/job/SuccessBarStyles'
import { ButtonLinearGradientContainer, TwoButtonBarStyles as bar } from '@/styles/job/TwoButtonBarStyles'

/**
 * 702 by 196 has the proportions of the BannerStyles picture on a screen 375 wide, which is 351 by
 * 98.
 */
const wash = washPicture('#C9DAFF', '#EAF1FF', [702, 196])
/**
 * Too long for one line in either place that takes it. The gold strip cuts it after one line. The
 * success bar allows two: 27 characters at size 14 need about 378, while a bar of 351 leaves 291
 * beside its picture.
 */
const long = '一个特别长的标题，长到一行怎么也放不下，只好在末尾省略'

/**
 * The bubble is a sibling of ItemTab, so it hangs from the corner of the wrapper and does not
 * widen the tab. Without a badge, or with an empty one, it is left out. The border is rendered for
 * inactive tabs too: it is transparent there but keeps its height, so that all names stay on one
 * line.
 */
const tab = (name: string, active?: boolean, badge?: string) => (
  <tabs.ItemTabWrapper>
    <tabs.ItemTab>
      <tabs.ItemTabText active={active}>{name}</tabs.ItemTabText>
      <tabs.ItemTabBorder active={active} />
    </tabs.ItemTab>
    {badge ? (
      <tabs.RecommandWrap>
        <tabs.RecommandBadge>{badge}</tabs.RecommandBadge>
      </tabs.RecommandWrap>
    ) : null}
  </tabs.ItemTabWrapper>
)

/**
 * isHomeStyle has to go to the icon, the title and the button separately, as each has its own
 * variant. The title takes the free width, which keeps the button and the cross at the right end.
 */
const goldStrip = (title: string, isHomeStyle?: boolean) => (
  <strip.Container source={gold}>
    <strip.HotIcon isHomeStyle={isHomeStyle} source={hot} resizeMode="contain" />
    <strip.Title isHomeStyle={isHomeStyle} numberOfLines={1}>
      {title}
    </strip.Title>
    <strip.ApplyBtn isHomeStyle={isHomeStyle}>去看看</strip.ApplyBtn>
    <strip.CloseIcon source={iconPictures.close} tintColor="#AD6500" />
  </strip.Container>
)

/**
 * A positionBottom of 0 is a real distance, which the variant's function turns into a bottom of 0,
 * against 72 in the base style. The bar is 58 high, so its top lies at 130 or at 58 above the
 * lower edge, within the 140 and 70 that the samples give to onStage.
 */
const successBar = (words: string, positionBottom?: number) => (
  <success.AnimatedContainer positionBottom={positionBottom}>
    <success.ModalContainer>
      <success.SuccessImg source={sent} />
      <success.ModalText numberOfLines={2}>{words}</success.ModalText>
    </success.ModalContainer>
  </success.AnimatedContainer>
)

/**
 * The button and its text each need primary: one changes the background, the other turns the words
 * white to suit it. The disabled flag goes to the right button alone.
 */
const buttons = (disabled?: boolean) => (
  <View style={ButtonLinearGradientContainer}>
    <bar.ButtonContent>
      <bar.Button>
        <bar.ButtonText>稍后再说</bar.ButtonText>
      </bar.Button>
      <bar.Button primary marginLeft={8} disabled={disabled}>
        <bar.ButtonText primary>立即投递</bar.ButtonText>
      </bar.Button>
    </bar.ButtonContent>
  </View>
)

const navCard = (name: string) => (
  <nav.NavCard>
    <Image source={iconPictures.building} tintColor="#9A9DAB" style={{ width: 16, height: 16 }} />
    <nav.NavText numberOfLines={1}>{name}</nav.NavText>
    <nav.Into>
      <Image source={iconPictures.right} tintColor="#9A9DAB" style={{ width: 12, height: 12 }} />
    </nav.Into>
  </nav.NavCard>
)

/**
 * BannerBoxStyles fixes no height for its picture, so the sample passes 60. NavCardStyles has no
 * gap between its cards, so 8 is added here.
 */
const samples: Samples[] = [
  {
    name: 'BadgeTabBarStyles',
    states: {
      平常: onStage(
        <tabs.CardBg>
          <tabs.TabWrap>
            {tab('全部', true)}
            {tab('猎头职位', false, '推荐')}
          </tabs.TabWrap>
        </tabs.CardBg>,
      ),
    },
  },
  {
    name: 'MoreTabRowStyles',
    states: {
      平常: onStage(
        <more.TabContainer>
          <View style={{ flex: 1 }}>{tab('技术', true)}</View>
          <more.MoreTag>
            <more.MoreTagText>更多</more.MoreTagText>
          </more.MoreTag>
        </more.TabContainer>,
      ),
    },
  },
  {
    name: 'GoldStripStyles',
    states: { 首页: onStage(goldStrip('定向曝光给招聘方', true)), 其他: onStage(goldStrip(long)) },
  },
  {
    name: 'SuccessBarStyles',
    states: { 平常: onStage(successBar('投递成功'), 140), 贴底: onStage(successBar(long, 0), 70) },
  },
  { name: 'TwoButtonBarStyles', states: { 平常: onStage(buttons(), 60), 不可用: onStage(buttons(true), 60) } },
  {
    name: 'BannerStyles',
    states: {
      平常: onStage(
        <banner.BannerContainer accessibilityLabel="广告">
          <banner.BannerImage source={wash} />
        </banner.BannerContainer>,
      ),
    },
  },
  {
    name: 'BannerBoxStyles',
    states: {
      平常: onStage(
        <box.Container>
          <box.BannerImage source={wash} style={{ height: 60 }} />
        </box.Container>,
      ),
    },
  },
  {
    name: 'NavCardStyles',
    states: {
      平常: onStage(
        <View style={{ paddingHorizontal: 12, paddingBottom: 12, backgroundColor: '#9A9DAB40' }}>
          <nav.Card style={{ gap: 8 }}>
            {navCard('校招专区')}
            {navCard('名企内推机会')}
          </nav.Card>
        </View>,
      ),
    },
  },
]
export default samples
