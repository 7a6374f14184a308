/*
 * Gathers the samples of several banners and of the text on a picture in one list. Some are
 * finished components that only need data. The two sets of close styles are parts without a
 * component, so their banners are put together here, each inside a frame that gives the height.
 * Presses do nothing, and the same picture and pale gold pixel serve throughout.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { BannerCloseStyles } from '@/components/image/BannerCloseStyles'
import { ClosableBannerStyles } from '@/components/image/ClosableBannerStyles'
import { GradientButtonBanner } from '@/components/image/GradientButtonBanner'
import { ImageBackedText } from '@/components/image/ImageBackedText'
import { PressableBanner } from '@/components/image/PressableBanner'
import { OneLine } from '@/components/layout/OneLine'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import close from '@/resource/kit/icon/close.png'

/**
 * The picture of the closable banner is 100% high, so something around it must have a height of
 * its own; without these 96 points it would have nothing to fill.
 */
const { Frame } = makeParts(() => ({ Frame: view({ height: 96 }) }))

const onPress = () => {}
const picture = '/api/pictures/post/51301/1.svg'
/** A single pixel of pale gold. */
const gold =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAIAAACQd1PeAAAACXBIWXMAAAPoAAAD6AG1e1JrAAAADElEQVQImWP4/fI0AAWSArDBbqOjAAAAAElFTkSuQmCC'
/**
 * A line of 18 with 2 above and below makes the text 22 high, and the picture behind it is
 * stretched to that size.
 */
const badge = { paddingHorizontal: 8, paddingVertical: 2, fontSize: 12, lineHeight: 18, color: '#573300' }
/**
 * The background is a single pixel, which spreads over the whole banner as one even colour. The
 * long-text sample copies this offer and replaces the text alone.
 */
const offer = {
  bgImg: gold,
  text: '开通会员，看看谁看过你',
  btn: '立即开通',
  target: 'vornkelto://rct?component=KitPage',
}
/**
 * This Image is the banner's styled part, not the platform's component.
 */
const { Content, Image, CloseImage } = ClosableBannerStyles
/**
 * Both sets have a part called Image, so this one is renamed to keep them apart.
 */
const { Container, BannerContainer, Image: Banner, RoundCloseContainer, SquareCloseContainer } = BannerCloseStyles

/**
 * In the samples built from parts the cross comes after the picture, because later siblings are
 * drawn over earlier ones. The banner without an address is expected to draw nothing, and the last
 * sample sets a short text beside a long one to show that each picture takes the width of its own
 * words.
 */
const samples: Samples[] = [
  {
    name: 'PressableBanner',
    states: allOnStage({
      平常: <PressableBanner data={{ img: picture }} onPress={onPress} />,
      没有图片: <PressableBanner data={{}} />,
    }),
  },
  {
    name: 'GradientButtonBanner',
    states: allOnStage({
      平常: <GradientButtonBanner data={offer} />,
      长文字: (
        <GradientButtonBanner data={{ ...offer, text: '开通会员，看看谁看过你、谁在找你这样的人，每天多打十个招呼' }} />
      ),
    }),
  },
  {
    name: 'ClosableBannerStyles',
    states: {
      平常: (
        <Frame>
          <Content accessibilityLabel="查看活动" onPress={onPress} style={{ height: '100%' }}>
            <Image source={{ uri: picture }} />
            <CloseImage source={close} tintColor="#15161F" />
          </Content>
        </Frame>
      ),
    },
  },
  {
    name: 'BannerCloseStyles',
    states: {
      圆的: (
        <Container>
          <Frame style={{ width: '100%' }}>
            <Banner source={{ uri: picture }} />
            <RoundCloseContainer onPress={onPress}>
              <IconPicture kind="close" size={24} color="#15161F" />
            </RoundCloseContainer>
          </Frame>
        </Container>
      ),
      方的: (
        <BannerContainer>
          <Frame>
            <Banner source={{ uri: picture }} />
            <SquareCloseContainer onPress={onPress}>
              <IconPicture kind="close" size={10} color="#15161F" />
            </SquareCloseContainer>
          </Frame>
        </BannerContainer>
      ),
    },
  },
  {
    name: 'ImageBackedText',
    states: {
      '短的、长的': (
        <OneLine style={{ gap: 12 }}>
          <ImageBackedText background={gold} style={badge}>
            校招
          </ImageBackedText>
          <ImageBackedText background={gold} style={badge}>
            每周三晚上 8 点直播
          </ImageBackedText>
        </OneLine>
      ),
    },
  },
]
export default samples
