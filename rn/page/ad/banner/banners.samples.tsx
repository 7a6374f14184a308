/*
 * Collects named states of the ad banner, its parts, the banner card and the ad slot, and exports
 * them as one list of samples. The banner data grow from one record by spreading, so a state names
 * only what differs from it. AdBannerParts has no component that takes data, so a small local
 * Banner puts its pieces together and lets a state exchange the close button.
 */
import type { ReactNode } from 'react'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { AdBannerCard } from '@/page/ad/AdBannerCard'
import { AdSlotView } from '@/page/ad/AdSlotView'
import { AdBannerItem } from '@/page/ad/banner/AdBannerItem'
import { AdBannerParts } from '@/page/ad/banner/AdBannerParts'
import close from '@/resource/kit/icon/close.png'

const url = '/api/pictures/post/51603/1.svg'
const hiring = { img_list: [{ url, width: 1280, height: 720 }], landing_url: 'https://ads.example.com/90401' }
/**
 * States spread this once more to change one field: with `ad_mark: false` the picture and `close`
 * stay as they are.
 */
const marked = { ...hiring, ad_mark: true, close: true }
/**
 * Keeps the proportion of the picture above: 288 × 720 / 1280 = 162.
 */
const size = { width: 288, height: 162 }
const { Container, Image, BannerContainer, AdBannerMark, TextAD, CloseButtonContainerAD, CloseButtonAD } = AdBannerParts
const { RoundCloseContainer, SquareCloseContainer, backgroundADText: MarkGround } = AdBannerParts
const grey = { backgroundColor: '#6E727A' }
/**
 * Without `as const`, 'center' would widen to string, which the style types do not accept.
 */
const round = { ...grey, alignItems: 'center', justifyContent: 'center', borderRadius: 12 } as const

/**
 * `square` reaches the mark, the default close button and its icon, but not the picture. Children
 * take the place of the default close button; as `??` decides, leaving them out brings it back.
 */
const Banner = ({ square, children }: { square?: boolean; children?: ReactNode }) => (
  <BannerContainer style={size}>
    <Container accessibilityLabel="广告" style={size}>
      <Image source={{ uri: url }} />
    </Container>
    <AdBannerMark square={square} style={grey}>
      <MarkGround source={{}}>
        <TextAD>广告</TextAD>
      </MarkGround>
    </AdBannerMark>
    {children ?? (
      <CloseButtonContainerAD accessibilityLabel="关闭" square={square}>
        <CloseButtonAD square={square} source={close} />
      </CloseButtonContainerAD>
    )}
  </BannerContainer>
)

const samples: Samples[] = [
  samplesOf(AdBannerItem, {
    平常: { ...size, adData: marked },
    新样式: { ...size, adData: marked, isUIV6: true },
    可以关闭: { ...size, adData: marked, canShowClose: true },
    没有标记: { ...size, adData: { ...marked, ad_mark: false }, canShowClose: true },
    没有图片: { ...size, adData: { ad_mark: true } },
  }),
  {
    name: 'AdBannerParts',
    states: {
      圆角: <Banner />,
      方角: <Banner square />,
      圆形关闭: (
        <Banner>
          <RoundCloseContainer style={round}>
            <CloseButtonAD source={close} tintColor="#FFFFFF" />
          </RoundCloseContainer>
        </Banner>
      ),
      方形关闭: (
        <Banner>
          <SquareCloseContainer>
            <CloseButtonAD square source={close} />
          </SquareCloseContainer>
        </Banner>
      ),
    },
  },
  samplesOf(AdBannerCard, {
    平常: { data: { ad_list: [marked] } },
    图片没有尺寸: { data: { ad_list: [{ ...marked, img_list: [{ url }] }] } },
    没有广告: { data: {} },
  }),
  samplesOf(AdSlotView, { 文章下面: { z: 27, textLine: 3, imageDirection: 'right' }, 没有广告: { z: 0 } }),
]
export default samples
