/*
 * Decides from the store whether the head of the page is an error with a retry, a skeleton or the
 * real blocks. It keeps no state of its own: what it draws comes from the store, and pings and
 * follow events go back to the parent through its props.
 */
import { observer } from 'mobx-react-lite'
import { BlockLoader } from '@/components/page/BlockLoader'
import { CompanyBeltBanner } from '@/page/company/content/CompanyBeltBanner'
import { FeatureStrip } from '@/page/company/content/FeatureStrip'
import type { CompanyPageStore } from '@/page/company/data/CompanyPageStore'
import type { CompanyPing } from '@/page/company/data/CompanyPing'
import { shownSkin } from '@/page/company/data/defaultSkinStyle'
import { CompaniesToFollow } from '@/page/company/home/CompaniesToFollow'
import { CompanyInfoBlock } from '@/page/company/home/CompanyInfoBlock'
import { CompanyHeaderSkeleton } from '@/page/company/space/CompanyHeaderSkeleton'

interface Props {
  store: CompanyPageStore
  webcid?: string
  ping: CompanyPing
  /**
   * Handed on to the follow button in the info block. In CompanyIndex it loads the companies that
   * CompaniesToFollow then shows further down.
   */
  onFollowed: (status: number) => void
}

/** All that scrolls away above the tabs. */
export const CompanyHeader = observer(function CompanyHeader({ store, webcid, ping, onFollowed }: Props) {
  // These reads make the observer redraw when one of the fields changes. currentTab is
  // deliberately not needed here: reading it would redraw the whole header with each change of
  // tab.
  const { companyData, skinData, beltData, recommedCompanys, corp_account, tabs, billboardData, inited } = store
  // Missing data is an error only once inited is set; before that the skeleton stands. An empty
  // object passes both checks, but CompanyIndex has already replaced the page by then.
  if (!companyData && inited) return <BlockLoader status="error" onErrorClick={() => store.init({ webcid })} />
  if (!companyData) return <CompanyHeaderSkeleton />

  // Taken apart without a check, so the store has to hold an object here even before a rating has
  // come.
  const { rank_target: target, rank_text: text } = billboardData
  const skin = shownSkin(skinData)
  return (
    <>
      <CompanyInfoBlock
        company={companyData}
        webcid={webcid}
        ping={ping}
        skin={skin}
        extra={{ target, text }}
        onFollowed={onFollowed}
      />
      {inited ? (
        <FeatureStrip
          webcid={webcid}
          cid={corp_account?.account?.id}
          isShowRatingTab={tabs.some(({ key }) => key === 'review')}
          ping={ping}
        />
      ) : null}
      <CompaniesToFollow companies={recommedCompanys} titleColor={skin?.nameTextColor} />
      <CompanyBeltBanner webcid={webcid} beltData={beltData} ping={ping} />
    </>
  )
})
