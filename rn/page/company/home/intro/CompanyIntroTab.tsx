/*
 * Puts together the introduction tab of a company page from what the page already holds and one
 * request of its own. Card, managers and products come in as props; the loaded details feed the
 * introduction and the history. Previews of photos, jobs and questions follow, and taps on their
 * titles go back to the page, which changes the tab.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import type { CompanyPing } from '@/page/company/data/CompanyPing'
import type { CompanyManager, CompanyProduct } from '@/page/company/data/companyPageRecords'
import { CompanyAbout } from '@/page/company/home/intro/CompanyAbout'
import { CompanyHistory } from '@/page/company/home/intro/CompanyHistory'
import { CompanyManagers } from '@/page/company/home/intro/CompanyManagers'
import { CompanyPhotos } from '@/page/company/home/intro/CompanyPhotos'
import { CompanyProductCard } from '@/page/company/home/intro/CompanyProductCard'
import { getCompanyIntro } from '@/page/company/home/intro/companyIntroRequests'
import { IntroSection } from '@/page/company/home/intro/IntroSection'
import { JobsPreview } from '@/page/company/home/intro/JobsPreview'
import { QuestionsPreview } from '@/page/company/home/intro/QuestionsPreview'

interface CompanyIntroTabProps {
  webcid?: string
  version?: 'v3' | 'v4'
  cinfo: CompanyCardRecord
  manager_data: readonly CompanyManager[]
  product_data: readonly CompanyProduct[]
  ping: CompanyPing
  /** Lead to the jobs, and to what the community says. */
  onJobTitleClick: () => void
  onFeedTitleClick: () => void
  onFeedsBottomLabelClick: () => void
}

const { Tab } = makeParts(() => ({ Tab: view({ paddingBottom: 24 }) }))

/** What a company says of itself, and a first look at what its other tabs hold. */
export function CompanyIntroTab({
  webcid,
  version,
  cinfo,
  manager_data,
  product_data,
  ping,
  ...ways
}: CompanyIntroTabProps) {
  // CompanyAbout gets the whole status object, because it shows loading, errors and the retry
  // itself; the history needs only the data.
  const details = useRecord({ fetcher: getCompanyIntro, filter: webcid })
  // While nothing is loaded the history is an empty list, so its section is left out.
  const { history = [] } = details.data ?? {}
  // Only the newer page has a tab for what is said of the company.
  const hasPosts = version === 'v4'
  // Sections without entries vanish together with their titles. The last three wait only for the
  // end of loading, not for success, so they also appear after a failed request. On v3, or while
  // the version is undefined, QuestionsPreview gets no handlers, as there is no tab to lead to.
  return (
    <Tab>
      <CompanyAbout cinfo={cinfo} details={details} />
      {product_data.length > 0 ? (
        <IntroSection title="产品与服务">
          <CompanyProductCard data={product_data} />
        </IntroSection>
      ) : null}
      {manager_data.length > 0 ? (
        <IntroSection title="企业代言人">
          <CompanyManagers managers={manager_data} />
        </IntroSection>
      ) : null}
      {history.length > 0 ? <CompanyHistory history={history} /> : null}
      {details.status === 'loading' ? null : (
        <>
          <CompanyPhotos webcid={webcid} />
          <JobsPreview webcid={webcid} ping={ping} onTitleClick={ways.onJobTitleClick} />
          <QuestionsPreview
            webcid={webcid}
            onTitleClick={hasPosts ? ways.onFeedTitleClick : undefined}
            onBottomLabelClick={hasPosts ? ways.onFeedsBottomLabelClick : undefined}
          />
        </>
      )}
    </Tab>
  )
}
