/*
 * Loads one job by the route's ejid and offers it for sharing as an image or a link. One
 * JobShareStore is made per mounted page and handed down to SharedForms, which starts its capture
 * once the job has arrived. A choice is logged and passed to the store together with the way back,
 * while cancelling logs and goes back at once.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { readRoute } from '@/core/config/routeFields'
import { useRecord } from '@/core/list/useRecord'
import { dismiss_progress_dialog, show_progress_dialog } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { logSchema } from '@/core/tracking/pingUrls'
import { trackEvent } from '@/core/tracking/trackEvent'
import { getSharedJob, type SharedJob } from '@/page/job/share/getSharedJob'
import { type JobShareOption, JobShareStore } from '@/page/job/share/JobShareStore'
import { JobShareView } from '@/page/job/share/JobShareView'

const route = record({ ejid: text, fid: text, fr: text, isShowShare: text })

const typeOf = (index: number) => (index === 0 ? 'img' : 'link')

/** Shares a job, as a poster or as a link. */
const ShareView = observer(function ShareView() {
  const { auth_info } = usePageContext()
  const { ejid } = useRoute(route)
  const [store] = useState(() => new JobShareStore(auth_info.version))
  const record = useRecord({ fetcher: getSharedJob, filter: ejid })

  const hasFailed = record.status === 'error'
  // Covers more than the request: the dialog stays up after the job has loaded, until the store
  // has its capture or loading fails. A failure must end it too, as no capture would then follow.
  const isBusy = !hasFailed && !store.isTaken
  useEffect(() => {
    if (!isBusy) return
    show_progress_dialog('请求中...')
    // Runs as the effect's cleanup, so the dialog also goes when the page is closed while still
    // busy.
    return dismiss_progress_dialog
  }, [isBusy])
  useEffect(() => {
    if (hasFailed) toast('出了一些错误，请稍后再来吧～')
  }, [hasFailed])

  return (
    <Page pageTitle="分享职位" showTitleBar={record.status !== 'success'}>
      <RecordLoader record={record}>{shared => <SharedForms shared={shared} store={store} />}</RecordLoader>
    </Page>
  )
})
export default ShareView

function SharedForms({ shared: { job, feed }, store }: { shared: SharedJob; store: JobShareStore }) {
  const page = usePageContext()
  const { react_id } = page
  // An effect may return only a cleanup function, so void drops whatever capture returns.
  useEffect(() => void store.capture(), [store])

  const { show_pings, cancel_pings } = store.share_data()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the board opens once
  useEffect(() => logSchema(page, show_pings), [])

  const changeForm = (index: number, share_action: string) => {
    trackEvent('job_detail_rn_share_toggle', { share_type: typeOf(index), share_action })
    store.setTab(index)
  }
  const leave = () => goBack(react_id)
  const choose = (option: JobShareOption) => {
    const { share_channel } = option
    trackEvent('job_detail_rn_share_successful', { share_type: typeOf(store.tab_index), share_channel })
    // The post named by the route wins; the loaded feed's id fills in only when the route has no
    // fid.
    const { fid = feed?.id, fr, isShowShare } = readRoute(page.req, route)
    // The job is spread last, so its fields win over route fields of the same name.
    store.pick(option, { react_id, fid, fr, isShowShare, ...job }, leave)
  }
  const cancel = () => {
    logSchema(page, cancel_pings)
    leave()
  }
  return <JobShareView job={job} store={store} onChangeForm={changeForm} onChoose={choose} onCancel={cancel} />
}
