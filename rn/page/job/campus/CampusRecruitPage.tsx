/*
 * Shows one stage of the campus flow at a time, picked by the stage held in the store, with the
 * filter sheet and the job sheet mounted beside it. Store and actions are made once per mount and
 * handed to the stage and both sheets, so they read and change the same state. The first load
 * starts after mounting, and the retry of the page runs that same load again.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { CampusJobSheet } from '@/page/job/campus/CampusJobSheet'
import { CampusRecruitStore } from '@/page/job/campus/CampusRecruitStore'
import { campusActions } from '@/page/job/campus/campusActions'
import { EditStage, FirstStages } from '@/page/job/campus/formStages'
import { ListStage, SearchStage } from '@/page/job/campus/jobStages'
import { PositionFilterSheet } from '@/page/job/campus/PositionFilterSheet'
import { useCampusLeave } from '@/page/job/campus/useCampusLeave'
import { useCampusNews } from '@/page/job/campus/useCampusNews'
import { useCampusShows } from '@/page/job/campus/useCampusShows'

/**
 * Intent and profile share one component, so React keeps it mounted when the stage moves from one
 * to the other.
 */
const stages = { intent: FirstStages, profile: FirstStages, list: ListStage, search: SearchStage, edit: EditStage }

/** The way of students to a first job. */
const CampusRecruitPage = observer(function CampusRecruitPage() {
  const [store] = useState(() => new CampusRecruitStore())
  const [actions] = useState(() => campusActions(store))
  // An effect may return only a cleanup function, so void drops the promise of init.
  useEffect(() => void store.init(), [store])
  useCampusNews(store)
  useCampusShows(store, actions)
  const leave = useCampusLeave(store)

  const { stage, pageStatus, errorMessage } = store
  const Stage = stages[stage]
  const parts = { store, actions }
  // The store says 'finished' where Page is given 'success'; other statuses pass through
  // unchanged.
  const isLoaded = pageStatus === 'finished'
  return (
    <Page
      CustomTitleBar={
        <TitleBar
          title={stage === 'edit' ? '求职意向' : '校招'}
          leftComponent={<BackButton onPress={leave} />}
          rightComponent={
            isLoaded && stage === 'list' ? (
              <ImageIcon source={DefaultIcons.search} label="搜索" onPress={actions.openSearch} />
            ) : null
          }
        />
      }
      loaderStatus={isLoaded ? 'success' : pageStatus}
      loaderErrorTitle={errorMessage}
      onErrorClick={store.init}
    >
      <Stage {...parts} />
      <PositionFilterSheet {...parts} />
      <CampusJobSheet {...parts} />
    </Page>
  )
})

export default CampusRecruitPage
