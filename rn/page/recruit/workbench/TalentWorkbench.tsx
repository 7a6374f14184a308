import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { Button } from '@/components/button/Button'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { CarouselSearchBar } from '@/page/job/CarouselSearchBar'
import { showTalentGroupDialog } from '@/page/recruit/bank/showTalentGroupDialog'
import { TalentListProvider } from '@/page/recruit/contact/TalentListProvider'
import { openPublishJobForm } from '@/page/recruit/openPublishJobForm'
import { ApplicantResumeCard } from '@/page/recruit/resume/ApplicantResumeCard'
import { TAB } from '@/page/recruit/talent/applicantTabs'
import { changeTalent } from '@/page/recruit/talent/followTalents'
import { PingScenes } from '@/page/recruit/talent/PingScenes'
import { type TalentItem, talentKey } from '@/page/recruit/talent/TalentItem'
import type { WorkbenchStore } from '@/page/recruit/workbench/WorkbenchStore'
import { WorkbenchTabHeader } from '@/page/recruit/workbench/WorkbenchTabHeader'

interface Props {
  store: WorkbenchStore
  /** A false answer keeps talent search closed. */
  guardRecruitSearch?: () => boolean
}

const { Frame, Top, Search } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Top: view({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12, paddingVertical: 8 }),
  Search: view({ flex: 1 }),
}))

const scenes = {
  [TAB.APPLY]: PingScenes.workbenchApply,
  [TAB.RECOMMEND]: PingScenes.workbenchRecommend,
  [TAB.INTERACTIVE]: PingScenes.workbenchInteraction,
}

const emptyTexts = {
  [TAB.APPLY]: '暂无投递人才',
  [TAB.RECOMMEND]: '暂无推荐人才',
  [TAB.INTERACTIVE]: '暂无可以聊人才',
}

/** The people of a recruiter's positions. */
export const TalentWorkbench = observer(function TalentWorkbench({ store, guardRecruitSearch }: Props) {
  const page = usePageContext()
  const { selectTab, selectPosition, dataList, pages } = store
  const fr = selectTab || TAB.RECOMMEND
  const publish = () => openPublishJobForm(page, 'publish_v2', { fr: 'job_recruitor' })
  const search = () => {
    if (guardRecruitSearch?.() === false) return
    openSchemaThrottle(page, screenRoute('JobTalentSearch', { searchValue: '', show_result: 1 }))
  }
  const renderTalent = useCallback(
    ({ item, index }: ListRenderItemInfo<TalentItem>) => <ApplicantResumeCard item={item} fr={fr} item_no={index} />,
    [fr],
  )
  return (
    <TalentListProvider
      talents={() => store.dataList}
      pingScene={scenes[fr]}
      fr={fr}
      position={selectPosition}
      openGroups={talent =>
        showTalentGroupDialog(talent, group_name => changeTalent(store.dataList, talent.uid, { group_name }))
      }
    >
      <Frame>
        <PagedFlatList
          pages={{ ...pages.of(dataList), refresh: store.refresh }}
          keyExtractor={talentKey}
          renderItem={renderTalent}
          isMainScrollView
          ListHeaderComponent={
            <>
              <Top>
                <Search>
                  <CarouselSearchBar text="按职位/公司/行业等搜人才" noRightBtn isUIV6 clickCallback={search} />
                </Search>
                <Button type="button_s_exact_blue_round" onClick={publish}>
                  发职位
                </Button>
              </Top>
              {selectTab ? <WorkbenchTabHeader store={store} /> : null}
            </>
          }
          emptyText={selectTab ? emptyTexts[selectTab] : '请先发布一个职位'}
        />
      </Frame>
    </TalentListProvider>
  )
})
