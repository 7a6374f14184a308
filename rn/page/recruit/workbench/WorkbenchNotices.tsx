/*
 * Picks the notice above the talent list from the chosen tab. Without a tab it offers publishing,
 * on the recommended tab an import card and a guide to search, on the applicants' tab a tip about
 * a reward, and elsewhere nothing. The conditions are read from the store, which refills them with
 * each first page, so notices that need people vanish while a new list is loading.
 */
import { observer } from 'mobx-react-lite'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { ping } from '@/core/tracking/ping'
import { ImportPositionEntryCard } from '@/page/recruit/import/ImportPositionEntryCard'
import { ResumeMotivateTip } from '@/page/recruit/resume/ResumeMotivateTip'
import { TAB } from '@/page/recruit/talent/applicantTabs'
import { SceneGuide } from '@/page/recruit/workbench/SceneGuide'
import type { WorkbenchStore } from '@/page/recruit/workbench/WorkbenchStore'

interface Props {
  store: WorkbenchStore
  search: () => void
  publish: (source: string) => void
}

const { Banner, Lines, Title, Words } = makeParts(tokens => ({
  Banner: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 12,
    marginBottom: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Lines: view({ flex: 1, gap: 2 }),
  Title: text({ fontSize: 15, fontWeight: '500', lineHeight: 21, color: tokens['common-primary'] }),
  Words: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** For who sees talents before a position is published. */
function PublishBanner({ publish }: Pick<Props, 'publish'>) {
  // Both the banner and the button inside it call this, so a tap on either is recorded and
  // published under the same source. The click is pinged here, as the tracker around them is given
  // only a handler for the showing.
  const open = () => {
    ping('job_index_recruiter.recommend.pub_job.click')
    publish('job_recruitor_recommend')
  }
  return (
    <ExposureTracker
      exposureKey="publish"
      once
      click={false}
      onPingShow={() => ping('recommend_list_put_job.entrance.show')}
    >
      <Banner accessibilityRole="none" activeOpacity={0.8} pressThrottle={500} onPress={open}>
        <Lines>
          <Title>发布职位，获得优质简历投递</Title>
          <Words>90%招聘者的选择</Words>
        </Lines>
        <Button type="button_s_exact_blue_round" pressThrottle={500} onClick={open}>
          去发布
        </Button>
      </Banner>
    </ExposureTracker>
  )
}

/** What stands between the tabs and the people. */
export const WorkbenchNotices = observer(function WorkbenchNotices({ store, search, publish }: Props) {
  const { selectTab, dataList, isShowImportEnter, process_resume_motivate, tips } = store
  // The tab is also empty before the first answer, when nobody is listed yet; the check on
  // dataList keeps the banner away until suggested people are there.
  if (!selectTab) return dataList.length > 0 ? <PublishBanner publish={publish} /> : null
  if (selectTab === TAB.RECOMMEND) {
    // The two notices don't depend on each other: the import card follows a flag of the first page
    // and may stand above an empty list, while the guide needs at least one person.
    return (
      <>
        {isShowImportEnter ? (
          <ExposureTracker
            exposureKey="import"
            once
            onPingShow={() => ping('recommend_list_move_job.import.show')}
            onPingClick={() => ping('recommend_list_move_job.import.click')}
          >
            <ImportPositionEntryCard />
          </ExposureTracker>
        ) : null}
        {dataList.length > 0 ? <SceneGuide scene="app_recommend_and_search" onPress={search} /> : null}
      </>
    )
  }
  // This may be the number 0 rather than false. It serves only as a condition below, so the 0 is
  // never rendered as a bare child outside a Text. Closing the tip changes only the flag in tips;
  // the count in the store stays.
  const hasReward = selectTab === TAB.APPLY && dataList.length > 0 && process_resume_motivate
  return hasReward && !tips.close_resume_motivate_tip ? (
    <ResumeMotivateTip onClose={tips.onCloseResumeMotivate} />
  ) : null
})
