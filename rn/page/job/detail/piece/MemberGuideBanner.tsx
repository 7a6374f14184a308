/*
 * Shows one of two membership banners, picked at random, and opens the member list page when it is
 * pressed. The pick settles the words, the picture and the source code together, so the events and
 * the opened page tell of the same variant. Member fields for the events come from the shared job
 * detail state.
 */
import { sample } from 'es-toolkit'
import { useState } from 'react'
import type { ImageSourcePropType } from 'react-native'
import { MemId } from '@/components/member/MemId'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { useJobDetail } from '@/page/job/detail/JobDetailState'
import { BannerStrong, BannerWords, DetailBanner } from '@/page/job/detail/piece/DetailBanner'
import member from '@/resource/job/detail/member.png'

interface MemberGuideVariant {
  /** 2 says in words of its own what a membership brings; any other names the benefits. */
  type: number
  title: string
  /**
   * Read for type 2 alone; the benefit words of type 1 are written out in the component.
   */
  subtitle?: string
  btnText: string
  /** Its name in records. */
  bannerType: string
  illustration: ImageSourcePropType
  /** The source that the member centre is told. */
  fr: string
}

const variants: MemberGuideVariant[] = [
  {
    type: 1,
    title: '让招聘方先看到你',
    btnText: '立即开通',
    bannerType: 'mem_guide_benefit',
    illustration: member,
    fr: 'job_detail_banner_benefit',
  },
  {
    type: 2,
    title: '职业发展会员',
    subtitle: '简历置顶、竞争力分析，求职快人一步',
    btnText: '了解权益',
    bannerType: 'mem_guide_text',
    illustration: member,
    fr: 'job_detail_banner_text',
  },
]

/** Offers a membership to whoever looks for work. */
export function MemberGuideBanner() {
  const { ping, data } = useJobDetail()
  // The initialiser runs once per mount, so a new render keeps the variant and a click is recorded
  // under the same banner type as the show before it.
  const [{ type, title, subtitle, btnText, bannerType, illustration, fr }] = useState(() => sample(variants))
  const tell = (what: 'show' | 'click') => {
    // Until the data has loaded both fields are undefined, and the event still goes out with its
    // banner type.
    const { mem_id, mem_st } = data?.uinfo ?? {}
    ping(`job_detail.banner.mem_guide.${what}`, { mem_id, mem_st, banner_type: bannerType })
  }
  const open = () => {
    tell('click')
    openNodePage('uh_memlist', { fr, target_mem_id: MemId.CareerDevelopment }, { data: '' })
  }
  return (
    <DetailBanner
      title={title}
      btnText={btnText}
      illustration={illustration}
      minHeight={type === 2 ? undefined : 126}
      onPress={open}
      onFirstShow={() => tell('show')}
    >
      {type === 2 ? (
        <BannerWords>{subtitle}</BannerWords>
      ) : (
        <BannerWords>
          简历优先<BannerStrong>直达HR</BannerStrong>，反馈率提升<BannerStrong>200%</BannerStrong>
        </BannerWords>
      )}
    </DetailBanner>
  )
}
