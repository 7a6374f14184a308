/*
 * Turns the member's cities and positions into filter options, remembers the chosen one, and
 * decides which of two modals a tap on the filter opens. The options are derived at each render,
 * while the choice is state that starts over when they change.
 */
import { use, useState } from 'react'
import { getCities, getLevelTwoPositions } from '@/page/job/getListParams'
import { JobCircleContext } from '@/page/job/JobCircleContext'

/** By which of the member's positions the job-search circle shows its jobs. `getListParams` reads the value. */
export function useFilterValue() {
  const { address_info = [], position_info2 = [] } = use(JobCircleContext).perferenceData ?? {}
  const cities = getCities(address_info).join('/')
  const filterOptions = getLevelTwoPositions(position_info2).map(position => {
    // Cities A and B with position P give `A/B·P`, which serves as both label and value.
    const value = `${cities}·${position}`
    return { label: value, value }
  })

  const [filterValue, handleFilterChange] = useState('')
  const [followed, follow] = useState('')
  const offered = filterOptions.map(({ value }) => value).join()
  // Setting state while rendering makes React render again at once, before the old choice is
  // painted. `follow` ends this after one extra pass. If the options become empty, the last choice
  // stays.
  if (offered !== followed) {
    follow(offered)
    if (filterOptions[0]) handleFilterChange(filterOptions[0].value)
  }

  const [filterModalVisible, showFilter] = useState(false)
  const [tipsModalVisible, showTips] = useState(false)
  const hasMultipleOptions = filterOptions.length > 1
  return {
    filterValue,
    filterModalVisible,
    tipsModalVisible,
    filterOptions,
    hasMultipleOptions,
    handleOpenFilter: () => (hasMultipleOptions ? showFilter(true) : showTips(true)),
    handleCloseFilterModal: () => showFilter(false),
    handleCloseTipsModal: () => showTips(false),
    handleFilterChange,
  }
}
