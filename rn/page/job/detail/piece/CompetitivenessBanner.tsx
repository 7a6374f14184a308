/*
 * Shows a banner that leads to a web page about the member's resume, in a wording drawn by chance
 * from a fixed list. The drawn variant supplies the texts and also the `banner_type` sent with
 * both the show and the click ping, so the wordings can be compared. Layout, tap handling and the
 * first-show signal come from `DetailBanner`.
 */
import { sample } from 'es-toolkit'
import { useState } from 'react'
import { openWebPage } from '@/core/navigation/openSchema'
import { useJobDetail } from '@/page/job/detail/JobDetailState'
import { BannerStrong, BannerWords, DetailBanner } from '@/page/job/detail/piece/DetailBanner'
import { jumpModuleList } from '@/page/job/resume/attachedResume'
import analysis from '@/resource/job/detail/analysis.png'

/**
 * One line of text with its middle part stressed: '更容易' is strong and '被HR查看' follows it plainly.
 * `strong` is also the React key, so it must differ within a variant.
 */
interface Benefit {
  before?: string
  strong: string
  after?: string
}

interface CompetitivenessVariant {
  type: number
  title: string
  subtitle?: string
  btnText: string
  bannerType: string
  benefits?: readonly Benefit[]
}

/**
 * Must keep at least one entry: drawing from an empty list gives undefined, and taking it apart
 * would throw.
 */
export const competitivenessBannerVariants: CompetitivenessVariant[] = [
  { type: 1, title: '你的竞争力分析', btnText: '解锁分析', bannerType: 'competitive_analysis_progress' },
  { type: 2, title: '职位竞争力分析', btnText: '立即分析', bannerType: 'competitive_analysis_image' },
  {
    type: 3,
    title: '职位竞争力分析',
    subtitle: '深度解析，根据目标职位定向分析',
    btnText: '立即优化',
    bannerType: 'competitive_analysis_text',
    benefits: [
      { before: '平均面试率提升', strong: '2倍+' },
      { before: '匹配度分析', strong: '+提升建议' },
      { strong: '更容易', after: '被HR查看' },
      { strong: '更快', after: '进入面试' },
    ],
  },
]

/**
 * The first entry of the list is the one opened, so its order matters here.
 */
const [assistant] = jumpModuleList

/** Offers to compare the member's resume with the job. */
export function CompetitivenessBanner() {
  const { ping } = useJobDetail()
  // Drawn in the state's initializer, hence once per mounting. Drawn in the render itself, the
  // text could change under the reader and the click could name another variant than the show.
  const [variant] = useState(() => sample(competitivenessBannerVariants))
  const { title, subtitle, btnText, bannerType: banner_type, benefits = [] } = variant
  const open = () => {
    ping('job_detail.banner.competitive_analysis.click', { banner_type })
    openWebPage(assistant.url)
  }
  return (
    <DetailBanner
      title={title}
      btnText={btnText}
      illustration={analysis}
      onPress={open}
      onFirstShow={() => ping('job_detail.banner.competitive_analysis.show', { banner_type })}
    >
      {subtitle ? <BannerWords>{subtitle}</BannerWords> : null}
      {benefits.map(({ before, strong, after }) => (
        <BannerWords key={strong}>
          {before}
          <BannerStrong>{strong}</BannerStrong>
          {after}
        </BannerWords>
      ))}
    </DetailBanner>
  )
}
