/*
 * Draws the filter bar above a tab's jobs and ties its dialogs to the filters of the shown list. A
 * tap in the bar opens a dialog; what the dialog submits passes through `submit`, which closes it,
 * scrolls if needed and only then hands the choice to `filters`. Which dialogs are open is state
 * of this row, while the choices themselves live in `filters`, so they outlast the row. Switching
 * lists goes another way: it scrolls to the jobs and calls `list.choose`.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { loadLater } from '@/core/util/loadLater'
import { JobFilterBar } from '@/page/job/home/filter/JobFilterBar'
import { type MoreOptions, transfromMoreOptionDataToQueryParams } from '@/page/job/home/filter/MoreOptions'
import { type Place, toPlaceText } from '@/page/job/home/filter/places'
import { jobLists } from '@/page/job/home/JobListStore'
import type { JobTab } from '@/page/job/home/JobTab'
import { openPreference } from '@/page/job/home/list/openPreference'
import { PositionTabs } from '@/page/job/home/list/PositionTabs'
import { JobHunttingEmptyBottom } from '@/page/job/hunting/JobHunttingEmptyBottom'
import { ping } from '@/page/job/jobPing'
import { updateTimeFlags } from '@/page/job/updateTimeFlags'

/**
 * The code of a dialog is imported on demand. Together with the `undefined` checks below, no
 * dialog is rendered before its first opening.
 */
const SelectExpectCityDialog = loadLater(() => import('@/page/job/home/filter/SelectExpectCityDialog'))
const SelectMoreOptionDialog = loadLater(() => import('@/page/job/home/filter/SelectMoreOptionDialog'))
const SelectMutualMajorsDialog = loadLater(() => import('@/page/job/home/filter/SelectMutualMajorsDialog'))

const { Ground } = makeParts(tokens => ({
  Ground: view({ backgroundColor: tokens['bg-card'] }, { roomy: { paddingTop: 8 } }),
}))

/**
 * Kept in the order of `jobLists`, since the index of a tapped title goes straight to
 * `list.choose`.
 */
const titles = jobLists.map(({ title }) => title)

/**
 * An index into `titles`, so it has to move along if `jobLists` is reordered.
 */
const newTab = 1

type Dialog = 'cities' | 'majors' | 'options'

/** Stays above the jobs: whose list they are, and what narrows it. */
export const JobFilterRow = observer(function JobFilterRow({ tab }: { tab: JobTab }) {
  const { list, scroll } = tab
  const { filters } = list
  const page = usePageContext()
  // Getters that answer for the current position. Reading them while this observer renders is what
  // redraws the row after a choice.
  const { cities, options, majors } = filters
  // A dialog stays where it was once opened, to leave as it came.
  const [dialogs, setDialogs] = useState<Partial<Record<Dialog, boolean>>>({})
  // Keeps the entries of the other dialogs: `{ cities: false }` becomes `{ cities: false, majors:
  // true }`, so the closed one stays mounted.
  const open = (dialog: Dialog) => setDialogs({ ...dialogs, [dialog]: true })
  // Sets entries to false and does not remove them: missing means never opened and not rendered,
  // false means rendered but hidden.
  const close = () => setDialogs(Object.fromEntries(Object.keys(dialogs).map(name => [name, false])))
  const submit =
    <Choice,>(take: (choice: Choice) => void) =>
    (choice: Choice) => {
      // Another tap on a dialog that is leaving.
      if (!Object.values(dialogs).includes(true)) return
      // The first submit turns every entry to false, so a later tap finds no true one and the
      // choice is not taken twice.
      close()
      // What stands above the jobs stays in view.
      if (scroll.isPastHeader) scroll.toJobs()
      // Comes last because taking a choice makes the list ask anew.
      take(choice)
    }

  // The experiment is read at mount only. From then on this state decides, so `markNewTab(false)`
  // hides the tip at once.
  const [showNewTabTips, markNewTab] = useState(tab.isInExperiment('showNewTabTips'))
  const chooseList = (index: number) => {
    // Has to come before `list.choose`, or the list being left is lost: going from 0 to 2 records
    // `currentIndex` 0 and `itemIndex` 2.
    tab.ping('jobs_jobs_list_filter_item_click', { currentIndex: list.filterIndex, itemIndex: index })
    if (showNewTabTips && index === newTab) {
      updateTimeFlags('lastTimeShowNewTabTips', page)
      markNewTab(false)
    }
    scroll.toJobs()
    list.choose(index)
  }
  // Opening from an empty list is recorded with one more event, after the two usual ones.
  const openMajors = () => {
    ping('job_index_of_c_end.filter.click')
    ping('job_index_of_c_end.push_controls.show')
    if (list.listData.length === 0) ping('job_index_of_c_end.filter_results_null.click')
    open('majors')
  }
  const chooseCities = submit((places: readonly Place[]) => {
    ping('job_index_of_c_end.filter_content.click', { citys: places.map(toPlaceText).join(',') })
    filters.chooseCities(places)
  })
  const chooseOptions = submit((choice: MoreOptions) => {
    // Only the recorded half of the result is used here; `filters.chooseOptions` converts the
    // choice again for the count. Kinds that ask for nothing are absent, so an empty choice sends
    // no `pingParams` and a blank `select`.
    const { pingParams } = transfromMoreOptionDataToQueryParams(choice)
    ping('job_index_of_c_end.different_modules.click', pingParams)
    ping('job_index_of_c_end.more_content_filters.click', { select: Object.values(pingParams).join(',') })
    filters.chooseOptions(choice)
  })

  return (
    <Ground roomy={tab.isHunttingEmpty} onLayout={scroll.layOutBar}>
      {filters.hasPositions ? <PositionTabs tab={tab} /> : null}
      {tab.isHunttingEmpty ? (
        <JobHunttingEmptyBottom
          animateScrollY={scroll.scrollY}
          stickyEmptyBtnHeight={scroll.stickyHeight}
          jumpToSetHunting={() => openPreference(page)}
        />
      ) : null}
      <JobFilterBar
        filters={titles}
        activeIndex={list.filterIndex}
        showNewTabTips={showNewTabTips}
        newTabIndex={newTab}
        selectCity={cities.city}
        hasFilterCity={cities.hasFilter}
        hasFilterMoreOptionsCount={options.hasFilterCount}
        showSelectMutualMajorsBtn={majors.length > 0}
        showNew={tab.isInExperiment('showNewMajors')}
        majorList={majors}
        isHunttingEmpty={tab.isHunttingEmpty}
        animateScrollY={scroll.scrollY}
        stickyEmptyBtnHeight={scroll.stickyHeight}
        handleClickItem={chooseList}
        handleClickCityBtn={() => open('cities')}
        handleClickRelatedLv3Btn={openMajors}
        handleClickMore={() => open('options')}
      />
      {dialogs.cities === undefined ? null : (
        <SelectExpectCityDialog
          visible={dialogs.cities}
          chosen={cities.city}
          getOptions={tab.getFilterOptions}
          onSubmit={chooseCities}
          onClose={close}
        />
      )}
      {dialogs.majors === undefined ? null : (
        <SelectMutualMajorsDialog
          visible={dialogs.majors}
          chosen={majors}
          onSubmit={submit(filters.chooseMajors)}
          onClose={close}
        />
      )}
      {dialogs.options === undefined ? null : (
        <SelectMoreOptionDialog
          visible={dialogs.options}
          chosen={options.options}
          getOptions={tab.getFilterOptions}
          onSubmit={chooseOptions}
          onClose={close}
        />
      )}
    </Ground>
  )
})
