import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { type FlatList, View } from 'react-native'
import { hearAll } from '@/core/events/broadcastOf'
import { hostRefresh } from '@/core/events/hostRefresh'
import { usePageSwitch } from '@/core/events/pageSwitch'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { uniqueId } from '@/core/util/uniqueId'
import { JobHeaderStore } from '@/page/job/home/JobHeaderStore'
import { JobListStore } from '@/page/job/home/JobListStore'
import { getJobApplicationData } from '@/page/job/home/jobTabRequests'
import { SeekerJobView } from '@/page/job/home/SeekerJobView'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { huntingChanged } from '@/page/job/jobBroadcasts'
import { type JobPing, ping as sharedPing } from '@/page/job/jobPing'

/** The number of the host's tab. */
const hostType = 401

/** What the records of the page tell of it. */
function useJobTab() {
  const { req } = usePageContext()
  const [tab] = useState(() => {
    const sid = uniqueId()
    const ping: JobPing = (event_name, fields) =>
      sharedPing(event_name, {
        sid,
        fr: 'joblist',
        from: req.from,
        scene: 'jobList',
        filterIndex: list.filterIndex,
        ...fields,
      })
    const list: JobListStore = new JobListStore(sid, () => ({}))
    return { sid, ping, list, header: new JobHeaderStore(ping) }
  })
  return tab
}

/** The host's tab 求职. */
const SeekerJobIndex = observer(function SeekerJobIndex() {
  const { react_id } = usePageContext()
  const { sid, ping, list, header } = useJobTab()
  const page = useRef<FlatList<JobCardRecord>>(null)

  const loadHeader = async () => {
    await Promise.all([
      header.refreshApplicantTabData(),
      getMyInfoPromise('SeekerJobIndex').then(own => own && header.setUinfo(own)),
      getJobApplicationData().then(({ huntingData, huntingConfigInfo }) =>
        header.setHuntingData({ ...huntingData, huntingConfigInfo }),
      ),
    ])
  }
  const refreshAll = () => Promise.all([list.pages.refresh(), loadHeader()])

  // biome-ignore lint/correctness/useExhaustiveDependencies: the stores live as long as the page
  useEffect(() => {
    ping('jobs_list_show', { type: 'tab1' })
    header.applyLastLeaveCache()
    loadHeader()
    return hearAll(
      list.open(),
      huntingChanged.hear(() => void refreshAll()),
      hostRefresh.asked.hear(async asked => {
        if (asked.hosttype !== hostType || !isSameId(asked.react_id, react_id)) return
        page.current?.scrollToOffset({ offset: 0 })
        await refreshAll()
        hostRefresh.complete('', hostType)
      }),
    )
  }, [])
  usePageSwitch((_left, { kt_page_name }) => {
    if (kt_page_name === 'job_index' || kt_page_name === 'apply_job_management') header.refreshApplicantTabData()
  })

  return (
    <SeekerJobView
      listRef={page}
      store={list}
      sid={sid}
      ping={ping}
      header={<View />}
      onRefresh={() => void refreshAll()}
    />
  )
})

export default SeekerJobIndex
