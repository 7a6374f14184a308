import { getResourceUri } from '@/core/share/getResourceUri'
import { ServicePromoCard } from '@/page/member/piece/ServicePromoCard'
import recruiting from '@/resource/member/fastContact.png'

/** Offers the recruiting service to companies. */
export const RecruitServicePromoCard = ({ fr = '' }: { fr?: string }) => (
  <ServicePromoCard
    title="企业招聘服务"
    line_arr={
      fr === 'recruiter_online_job_limit'
        ? ['获得更多在招职位', '及更多职位曝光']
        : ['突破高端人选搜索限制', '先人一步精准直聊']
    }
    icon_url={getResourceUri({ url: recruiting })}
    target_url="jobs/business_opportunities_landing_m_v1"
    target_type="member_center"
    fr={fr}
  />
)
