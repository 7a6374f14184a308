/*
 * Loads the parts of the profile to be completed and keeps them in one `CollectionStore`, from
 * which the tabs are drawn. Steps report back through `changeDone`, which updates the store first
 * and then decides between a dialog, a toast and leaving the page. When the route carries
 * `sendResumeParams`, a bar offers to send the resume; that first looks for a missing part and
 * goes to its page if there is one.
 */
import { useEffect, useRef, useState } from 'react'
import { Button } from '@/components/button/Button'
import { Dialog, type DialogHandle } from '@/components/overlay/Dialog'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { TabViewHandle } from '@/components/tab/ScrollableTabView'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import type { RequestError } from '@/core/request/RequestError'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { CollectionStore } from '@/page/profile/collection/CollectionStore'
import { CollectionView } from '@/page/profile/collection/CollectionView'
import { collectionPing } from '@/page/profile/collection/collectionPing'
import { sendCollectedResume } from '@/page/profile/collection/sendCollectedResume'
import { type GuidedPart, getPageConfig } from '@/page/profile/getPageConfig'

const route = record({ sendResumeParams: text, hasSend: flag, scene: text })

/** Leads a seeker through what the profile lacks, and sends the resume when it was opened for a job. */
export default function CanTalkCollection() {
  const page = usePageContext()
  // The handler throws again, so a failed load remains a failure for the loader and differs only
  // in its message.
  const record = useRecord({ fetcher: () => getPageConfig(page).catch(failForMember) })
  return (
    <Page pageTitle="完善资料">
      <RecordLoader record={record}>{parts => <Collection parts={parts} />}</RecordLoader>
    </Page>
  )
}

/** What is wrong with a reply is told in words for us. */
function failForMember(error: Partial<RequestError>): never {
  throw new Error(error.msg || '资料加载失败')
}

const { Bar } = makeParts(tokens => ({
  Bar: view({
    paddingTop: 8,
    paddingBottom: 8 + PADDING_BOTTOM,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: tokens['common-border'],
    backgroundColor: tokens['bg-card'],
  }),
}))

/** Here a company waits for whoever has completed the profile. */
const talentScenes = ['push_3', 'push_5', 'enterprise']
/**
 * In milliseconds. The toast of completion can be read before the page goes back, and the dialog
 * is hidden on the same delay as the page that holds it.
 */
const pause = 1000

function Collection({ parts }: { parts: readonly GuidedPart[] }) {
  const { req, react_id } = usePageContext()
  // Created once per mount: what the steps mark as done lives here and must outlast every render.
  // Other `parts` in a later render would not replace it.
  const [store] = useState(() => new CollectionStore(parts))
  const pager = useRef<TabViewHandle>(null)
  const allDoneDialog = useRef<DialogHandle>(null)
  // A ref, because the page in view only serves to work out the next one and no drawing depends on
  // it.
  const scrollPageIndex = useRef(0)

  const { sendResumeParams, hasSend, scene = '' } = useRoute(route)
  const sendsResume = Boolean(sendResumeParams)
  // Reads `store.pageArr` at the time of the call, so a ping sent after `setDone` already lists
  // the new state.
  const ping = (fields: object) => collectionPing(req, store.pageArr, fields)

  // Runs on mount for page 0 and then on each change of tab. It keeps the index that
  // `scrollToNextPage` counts from. With no pages left to show, `page_type` is undefined.
  const tellShown = useEffectEvent((page: number) => {
    scrollPageIndex.current = page
    ping({ ping_type: 'show', page_type: store.pages[page]?.type })
  })
  useEffect(() => tellShown(0), [])

  // Without arguments it goes from page 0 to page 1, with motion. `goToPage` takes the opposite
  // flag, hence the negation.
  const scrollToNextPage = (page = scrollPageIndex.current + 1, isStill = false) =>
    pager.current?.goToPage(page, !isStill)

  // The store must change first, since `hasAll`, `isComplete` and the pings all read it. In the
  // talent scenes the dialog needs all four named parts to be present and done; a part absent from
  // the list keeps it shut. Elsewhere it is enough that every part in the list is done.
  const changeDone = (isDone: boolean, type: string) => {
    store.setDone(type, isDone)
    if (talentScenes.includes(scene)) {
      ping({ ping_type: 'push_dialog' })
      if (store.hasAll(['work_time', 'work', 'education', 'resume'])) allDoneDialog.current?.show()
    } else if (store.isComplete) {
      ping({ ping_type: 'allDone' })
      toast('棒极了，您的资料已经完善')
      // The resume is still to be sent.
      if (!sendsResume) goBack(react_id, pause)
    }
    ping({ ping_type: 'done', page_type: type, isDone })
  }

  /** Answers whether there is none. */
  const scrollToNotCompletePageByImportance = () => {
    // `hasSend` makes the file a requirement; otherwise only work and education count, and an
    // unfinished `work_time` holds nothing up. The answer is an index, and page 0 is a valid one,
    // hence the comparison with undefined. If work is page 0 and the file page 1, both unfinished,
    // `hasSend` leads to page 1, as the file ranks first.
    const missing = store.missingPage(Boolean(hasSend))
    if (missing !== undefined) pager.current?.goToPage(missing)
    return missing === undefined
  }
  // Goes back only when the sending answers true, so after a refusal the seeker stays here and can
  // try again.
  const { isSending, send: handleSendResume } = useSending(async () => {
    const isComplete = scrollToNotCompletePageByImportance()
    ping({ ping_type: 'handleSendResume', isComplete })
    if (!isComplete) toast('请完善信息')
    else if (await sendCollectedResume(req)) goBack(react_id)
  })

  // The search opens first, from this page's `react_id`; only after the pause are the dialog
  // hidden and this page left, so neither vanishes before the search has been asked for.
  const { send: searchJobs } = useSending(() => {
    ping({ ping_type: 'go_search_click' })
    openSchema(react_id, screenRoute('BigSearchMain', { from: 'can_talk_collection', frm_tab: 'job' }))
    setTimeout(() => allDoneDialog.current?.hide(), pause)
    goBack(react_id, pause)
  })
  return (
    <>
      <CollectionView
        ref={pager}
        store={store}
        ping={ping}
        onChangePage={tellShown}
        changeDone={changeDone}
        scrollToNextPage={scrollToNextPage}
      />
      {sendsResume ? (
        <Bar>
          <Button type="button_xl_block_black_round" sending={isSending} onClick={handleSendResume}>
            投递简历
          </Button>
        </Bar>
      ) : null}
      <Dialog
        ref={allDoneDialog}
        dialogData={{
          title: ['提示'],
          subTitle: ['你已完善全部个人信息，我们会将你推荐到企业人才库'],
          confirmText: '查看该公司在招职位',
          confirmStyle: 'button_xl_block_black_round',
          onConfirmClick: searchJobs,
        }}
      />
    </>
  )
}
