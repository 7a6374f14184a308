import type { ImageResizeMode } from 'react-native'
import { TaggedBannerStyles } from '@/styles/profile/TaggedBannerStyles'

const { BannerWrapper, BannerImage, FooterTagWrap, FooterTagGradient, FooterTagText } = TaggedBannerStyles

interface Props {
  industryText?: string
  bannerUrl?: string
  showFooterTag: boolean
  bannerHeight?: number
  viewportHeight?: number
  resizeMode?: string
}

/** A picture as wide as the page, with a line about a whole industry on it. */
export const TrendBanner = ({ industryText, bannerUrl, showFooterTag, ...look }: Props) => (
  <BannerWrapper viewportHeight={look.viewportHeight ?? 0}>
    {bannerUrl ? (
      <BannerImage
        source={{ uri: bannerUrl }}
        resizeMode={(look.resizeMode ?? 'cover') as ImageResizeMode}
        style={{ height: look.bannerHeight ?? 148 }}
      />
    ) : null}
    {showFooterTag && industryText ? (
      <FooterTagWrap style={bannerUrl ? undefined : alone}>
        <FooterTagGradient />
        <FooterTagText numberOfLines={1}>{industryText}</FooterTagText>
      </FooterTagWrap>
    ) : null}
  </BannerWrapper>
)

const alone = { position: 'relative', top: 0, marginVertical: 12 } as const
