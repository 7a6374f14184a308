import dayjs from 'dayjs'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { getDate, setDate } from '@/core/storage/memberMarks'
import { RecommendListTip } from '@/page/job/home/filter/RecommendListTip'
import type { JobTab } from '@/page/job/home/JobTab'

const MIN_MATCH_CITY_JOB_NUM = 5
const tipTime = 5000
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

/** Says it for a moment, once a day: it lies over the first job. */
export const ListMatchTip = observer(function ListMatchTip({ tab }: { tab: JobTab }) {
  const [isDue, setDue] = useState(false)
  useEffect(() => {
    getDate(mark).then(last => setDue(!dayjs(last ?? 0).isSame(dayjs(), 'day')))
  }, [])

  const isShown = isDue && ifShowListMatchTip(tab)
  useEffect(() => {
    if (!isShown) return
    setDate(mark)
    const timer = setTimeout(() => setDue(false), tipTime)
    return () => clearTimeout(timer)
  }, [isShown])
  return isShown ? <RecommendListTip text="职位较少，已补充期望城市以外的相似职位" style={underBar} /> : null
})

const underBar = { top: '100%', height: 'auto', marginTop: 6 } as const
