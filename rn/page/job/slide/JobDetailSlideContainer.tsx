/*
 * Shows jobs as web pages in a pager under one shared title bar. The handed list is fetched first;
 * WebPager mounts only when there is a job to begin with, and feeds the list to useJobPager. Each
 * web page registers its view and sends messages under its own ejid, and two maps keep views and
 * menus by that key, so the bar can follow whichever job is in view.
 */
import { useCallback, useEffect, useRef } from 'react'
import type { WebView } from 'react-native-webview'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { readRecord } from '@/core/events/formatData'
import { useRecord } from '@/core/list/useRecord'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { JobExpiredView } from '@/page/job/detail/piece/JobExpiredView'
import { ping } from '@/page/job/jobPing'
import { askForJobs } from '@/page/job/slide/askForJobs'
import {
  JobDetailWebTitleBar,
  type TitleInfo,
  titleInfo,
  type WebTitleBarHandle,
} from '@/page/job/slide/JobDetailWebTitleBar'
import { JobWebPage } from '@/page/job/slide/JobWebPage'
import { type HandedSlides, openPaging, readSlides } from '@/page/job/slide/jobPaging'
import { SlideList } from '@/page/job/slide/SlideList'
import { getSlideListContainerInitData } from '@/page/job/slide/slideRequests'
import { useJobPager } from '@/page/job/slide/useJobPager'

const route = record({ ejid: text, fr: text, nextStartId: number })

interface Opened {
  ejid: string
  fr?: string
}

const askForSlides = async (opened: Opened) =>
  readSlides((await getSlideListContainerInitData<{ data?: unknown }>(opened))?.data)

/** What companies offer, as pages of the web side by side. */
export function JobDetailSlideContainer() {
  const { ejid = '', fr } = useRoute(route)
  const slides = useRecord({ fetcher: askForSlides, filter: { ejid, fr } })
  if (!slides.data) {
    return (
      <Page pageTitle="职位详情">
        <RecordLoader record={slides}>{() => null}</RecordLoader>
      </Page>
    )
  }
  // The route's job comes first, then the head of the fetched list. With neither there is nothing
  // to page through, and the expired notice stands instead.
  const first = ejid || slides.data.ejids?.[0]
  if (first) return <WebPager ejid={first} slides={slides.data} />
  return (
    <Page pageTitle="职位详情">
      <JobExpiredView />
    </Page>
  )
}

function WebPager({ ejid, slides }: { ejid: string; slides: HandedSlides }) {
  const { req, react_id } = usePageContext()
  const { nextStartId } = useRoute(route)
  const bar = useRef<WebTitleBarHandle>(null)
  // Filled and emptied by the web pages as they mount and unmount. It sits in a ref because a
  // change here needs no new drawing.
  const views = useRef(new Map<string, WebView>()).current
  const menus = useRef(new Map<string, TitleInfo>()).current
  const hasShown = useRef(false)

  const pager = useJobPager({
    start: openPaging(ejid, { ...slides, nextStartId: nextStartId || slides.nextStartId }),
    ejid,
    ask: paging => askForJobs(req, paging),
    onSlide: slide => ping('job_detail_slide_page.all.transverse_slide.click', { ...slide }),
  })
  const { entries, current, goSlideNext } = pager
  const shown = entries[current]?.ejid ?? ''
  // On each slide the bar takes the menu already stored for the new job. The empty record matters:
  // without it the menu of the previous job would stay.
  useEffect(() => bar.current?.rightTitleMessage(menus.get(shown) ?? {}), [menus, shown])

  const register = useCallback(
    (ejid: string, view: WebView | null) => void (view ? views.set(ejid, view) : views.delete(ejid)),
    [views],
  )
  const onMessage = useEffectEvent((from: string, message: string) => {
    if (message === 'JD_GO_SLIDE_NEXT') return goSlideNext(from)
    const { type, ...info } = readRecord(message)
    if (type !== 'rightTitleMessage') return
    // Stored even when the sender is not in view. A neighbour loads ahead of time and may announce
    // its menu before the member slides to it.
    menus.set(from, titleInfo(info) ?? {})
    if (from === shown) bar.current?.rightTitleMessage(menus.get(from) ?? {})
  })
  const onShow = useEffectEvent((from: string) => {
    // Reported once per pager, and only for the job it was opened with, not for those reached by
    // sliding.
    if (hasShown.current || from !== ejid) return
    hasShown.current = true
    ping('job_detail_slide_page.all.all.show', { firstWebview: 1, card_position: current })
  })
  // SlideList redraws its panes when renderJob changes identity, so this must not depend on the
  // current place.
  const renderJob = useCallback(
    (ejid: string) => <JobWebPage ejid={ejid} register={register} onMessage={onMessage} onShow={onShow} />,
    [register],
  )
  // The view is looked up when the returned function runs, not when it is made. A place without a
  // job, such as the pane behind the last one, does nothing.
  const invokeJSToWebviewFunction = (index: number, script: string) => () =>
    views.get(entries[index]?.ejid ?? '')?.injectJavaScript(script)
  return (
    <Page
      CustomTitleBar={
        <JobDetailWebTitleBar
          ref={bar}
          invokeJSToWebviewFunction={invokeJSToWebviewFunction}
          stateCurrentIndex={current}
        />
      }
    >
      <SlideList pager={pager} renderJob={renderJob} leave={() => goBack(react_id)} />
    </Page>
  )
}
