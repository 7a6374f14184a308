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

/** A picture as wide as the page, with a line about a whole industry at the lower edge of what shows of it. */
export function TrendBanner({ industryText, bannerUrl, showFooterTag, viewportHeight = 0, ...picture }: Props) {
  const height = picture.bannerHeight || 148
  const top = Math.min(height, viewportHeight || height) - 28
  return (
    <BannerWrapper viewportHeight={viewportHeight}>
      {bannerUrl ? (
        <BannerImage
          source={{ uri: bannerUrl }}
          resizeMode={(picture.resizeMode || 'cover') as ImageResizeMode}
          style={{ height }}
        />
      ) : null}
      {showFooterTag && industryText ? (
        <FooterTagWrap style={[ground, bannerUrl ? { top } : alone]}>
          <FooterTagGradient />
          <FooterTagText numberOfLines={1}>{industryText}</FooterTagText>
        </FooterTagWrap>
      ) : null}
    </BannerWrapper>
  )
}

/** The words are dark, the picture may be too. */
const ground = { backgroundColor: 'rgba(255, 255, 255, 0.75)' }
const alone = { position: 'relative', top: 0, marginVertical: 12 } as const
