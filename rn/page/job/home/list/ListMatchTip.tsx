import dayjs from 'dayjs'
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useState } from 'react'
import { FirstShowView } from '@/components/layout/FirstShowView'
import { getDate, setDate } from '@/core/storage/memberMarks'
import { RecommendListTip } from '@/page/job/home/filter/RecommendListTip'
import type { JobTab } from '@/page/job/home/JobTab'

const MIN_MATCH_CITY_JOB_NUM = 5
const mark = 'job_list_match_tip'

/** Some of the first jobs are elsewhere than the member wants, and no filter is to blame. */
function ifShowListMatchTip({ list, header }: JobTab) {
  const { address_info: places = [] } = header.huntingData
  if (places.length === 0 || list.loaderStatus !== 'success' || list.filters.cities.hasFilter) return false
  const isProvinceMatched = (province: string) => places.some(place => place.province === province)
  return list.showListData
    .slice(0, MIN_MATCH_CITY_JOB_NUM)
    .some(({ province }) => province && !isProvinceMatched(province))
}

/** Says it above the first job, once a day. */
export const ListMatchTip = observer(function ListMatchTip({ tab }: { tab: JobTab }) {
  const [isDue, setDue] = useState(false)
  useEffect(() => {
    getDate(mark).then(last => setDue(!dayjs(last ?? 0).isSame(dayjs(), 'day')))
  }, [])

  const { loaderStatus, showListData } = tab.list
  // It comes with its jobs and goes with them: no row moves under the finger.
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is known when the jobs come decides
  const isShown = useMemo(() => isDue && ifShowListMatchTip(tab), [tab, loaderStatus, showListData[0]])
  return isShown ? (
    <FirstShowView onFirstShow={() => setDate(mark)}>
      <RecommendListTip text="职位较少，已补充期望城市以外的相似职位" style={aboveJobs} />
    </FirstShowView>
  ) : null
})

const aboveJobs = {
  position: 'relative',
  top: 0,
  right: 0,
  alignItems: 'flex-start',
  height: 'auto',
  marginLeft: 12,
} as const
