/*
 * Draws a promotion card with fixed words that links to a page on the public web, and appends the
 * caller's `fr` to a fixed prefix.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { getResourceUri } from '@/core/share/getResourceUri'
import { ServicePromoCard } from '@/page/member/piece/ServicePromoCard'
import badge from '@/resource/kit/badge/goodRecommendation.png'

/** Leads members to the tool for people who sell. */
export const SaleMemberPromoEntry = ({ fr = '' }: { fr?: string }) => (
  <ServicePromoCard
    title="栖销宝"
    line_arr={lines}
    icon_url={getResourceUri({ url: badge })}
    target_url={`${AppConfig.public_web}jobs/sale_member_opportunity`}
    target_type="sale_member_opportunity"
    fr={`002175c3d723c8e56032bc4463da80e7_${fr}`}
  />
)

/**
 * Kept outside the component, so each render passes the same array.
 */
const lines = ['企业快速获客找寻高质量商机']
