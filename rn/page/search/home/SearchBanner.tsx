import { Settling } from '@/components/touch/Settling'
import { useRecord } from '@/core/list/useRecord'
import { AdBannerSwiper } from '@/page/ad/AdBannerSwiper'
import { getAdSearchSwiperData } from '@/page/ad/getAdData'
import type { AdRecord } from '@/page/record/ad/AdRecord'

/** The slot of the search home. */
const z = 41

/** Each fills the slot, with a margin on both sides. */
const bannerOf = (ad: AdRecord) => {
  const turl = ad.img_list?.[0]?.url
  return turl
    ? [{ style_ad: { ...ad, img: { turl, tx: 351, ty: 123 }, img_padding_left: 24, img_padding_right: 24 } }]
    : []
}

const fetchBanners = async () => (await getAdSearchSwiperData({ z })).ad_list?.flatMap(bannerOf)

/** Wide ads on the search home. */
export function SearchBanner() {
  const { data } = useRecord({ fetcher: fetchBanners })
  return (
    <Settling after={data}>
      <AdBannerSwiper adData={data} />
    </Settling>
  )
}
