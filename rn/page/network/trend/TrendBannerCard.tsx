/*
 * Fills a banner from the first field of the item that is not empty, for its words as for its
 * picture, and skips TrendFrame, so it has no foot line. Tracking fields of the caller replace a
 * from_tag_type of the item.
 */
import { TrendBanner } from '@/page/network/trend/TrendBanner'
import { type TrendCardProps, TrendTracker } from '@/page/network/trend/TrendTracker'

export function TrendBannerCard(card: TrendCardProps) {
  const { item, ping_extra } = card
  const { from_tag_type, banner_url, image, img, bg_url } = item
  return (
    <TrendTracker {...card} ping_extra={{ from_tag_type, ...ping_extra }}>
      <TrendBanner
        industryText={item.industry_text || item.bottom?.text || item.text}
        bannerUrl={banner_url || image || img || bg_url || undefined}
        showFooterTag={item.hide_footer_tag !== 1}
        bannerHeight={item.banner_height}
        viewportHeight={item.viewport_height}
        resizeMode={item.resize_mode}
      />
    </TrendTracker>
  )
}
