import { AdBannerSwiper } from '@/page/ad/AdBannerSwiper'
import type { StyleAdEntry } from '@/page/record/ad/StyleAdBlock'

interface Props {
  feedData: StyleAdEntry
}

/** A wide picture in a feed. */
export const StyleAdFeedCard = ({ feedData }: Props) => <AdBannerSwiper adData={[feedData]} />
