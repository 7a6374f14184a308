/*
 * Picks a banner and its destination from the server's marketing data, the caller's fallback and
 * an experiment, then shows it as a tracked link. The picture and the destination are chosen
 * separately, and without a picture nothing is rendered.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage } from '@/components/parts/Part'
import { HrefLink } from '@/components/touch/HrefLink'
import { AppConfig } from '@/core/config/AppConfig'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { useABValue } from '@/core/storage/useABValue'
import type { PopupBanner } from '@/page/member/market/BANNER_MAPS'
import { useMemberMarketing } from '@/page/member/market/getMemberMarketingCached'
import { useUserIntention } from '@/page/member/useUserIntention'

const { Banner } = makeParts(() => ({
  Banner: netImage({ width: '100%', height: 64, marginTop: 12, borderRadius: 8 }),
}))

const forSalespeople = `${AppConfig.node}uh_memlist?tpl=show&fr=ad_search_sale&page_name=search_list_contact&target_mem_id=8`

/** Offers a membership at the top of the panel that narrows a search for people. */
export function SearchSalesMemberBanner({ fallback }: { fallback?: PopupBanner }) {
  const { data } = useMemberMarketing('search_list_contact.advanced_select')
  const { is_sales } = useUserIntention()
  const { value } = useABValue('search_talent_sales_member_ab')
  const offer = data?.['more_select_popup.top_banner']
  // An offer without a picture gives way to the fallback, and target_mem_id is cleared so that the
  // exposure does not name a membership for the fallback's picture.
  const { banner, target_mem_id } = offer?.banner ? offer : { ...fallback, target_mem_id: undefined }
  if (!banner) return null

  // Number accepts both 1 and '1', while a missing value becomes NaN and fails. The sales address
  // needs the experiment and is_sales together; otherwise the offer's address comes first, then
  // the fallback's.
  const target_url = Number(value) === 1 && is_sales ? forSalespeople : (offer?.target_url ?? fallback?.banner_target)
  return (
    <ExposureTracker once event="search_more_select" extra={{ pos: 'banner', target_mem_id, target_url }}>
      <HrefLink href={target_url}>
        <Banner source={{ uri: banner }} resizeMode="cover" accessibilityLabel={fallback?.banner_title ?? '开通会员'} />
      </HrefLink>
    </ExposureTracker>
  )
}
