/*
 * Builds the page of one question, with the question as header over two pinned tabs, answers and
 * invitations, and the input bar below them. useAskingDetail gives the actions for the `id` of the
 * route, while the component and its tabs read what is loaded through useAskingState. After
 * sending, the answer tab is brought forward. createRootPage ties the whole to askingDetailReducer
 * under the key `asking_detail`.
 */
import { useCallback, useEffect, useRef } from 'react'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { PinnedTabs, type PinnedTabsHandle } from '@/components/tab/PinnedTabs'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { createRootPage } from '@/core/store/createRootPage'
import type { AskingAnswer } from '@/page/content/asking/AskingAnswer'
import { AskingAnswerList } from '@/page/content/asking/AskingAnswerList'
import { AskingBar } from '@/page/content/asking/AskingBar'
import { AskingQuestion } from '@/page/content/asking/AskingQuestion'
import { askingDetailReducer } from '@/page/content/asking/askingReducers'
import { InvitationList } from '@/page/content/asking/InvitationList'
import { useAskingBoard } from '@/page/content/asking/useAskingBoard'
import { useAskingDetail, useAskingState } from '@/page/content/asking/useAskingDetail'
import type { AnswersLoading } from '@/page/content/comment/gossipPage/answersSlice'
import { findSent } from '@/page/content/comment/store/commentSent'

const route = record({ id: text, keyboard: number })

/**
 * The keys return in `renderPage` and `handleSent`, so 'answer' must stay the same in all three
 * places. For another key `renderPage` draws the invitations.
 */
const tabs = [
  { key: 'answer', name: '回答' },
  { key: 'invite', name: '邀请' },
]

/**
 * Translates the store's words into those of the page loader, where 'idle' reads as 'success'. The
 * Record type makes a state without an entry a type error.
 */
const statuses: Record<AnswersLoading['global'], LoadStatus> = { idle: 'success', loading: 'loading', error: 'error' }

const { Body } = makeParts(() => ({ Body: view({ flex: 1 }) }))

function AskingDetail() {
  const { id = '', keyboard } = useRoute(route)
  const actions = useAskingDetail(id)
  const header = useAskingState('header')
  const loading = useAskingState('loading')
  const board = useAskingBoard({
    comment_usernames: useAskingState('comment_usernames'),
    chooseName: actions.chooseName,
  })
  const { openKeyboard } = board
  const pinned = useRef<PinnedTabsHandle>(null)

  const isLoaded = header !== null
  // Waits for the header before opening the keyboard, and does nothing if `keyboard` is 0 or
  // absent. As `isLoaded` is a boolean, a later change to the header, such as a new follow count,
  // does not open it again.
  useEffect(() => {
    if (isLoaded && keyboard) openKeyboard()
  }, [isLoaded, keyboard, openKeyboard])

  // The answer is added first, or findSent is given the search for it. Then the answer tab is
  // chosen and shown from its top, so a text sent from the invitation tab does not go unseen. `?.`
  // covers a ref that is not filled yet.
  const handleSent = (answer?: AskingAnswer) => {
    if (answer) actions.addMyAnswer(answer)
    else findSent(actions.findMyAnswer)
    pinned.current?.goToTab('answer')
    pinned.current?.showTop('answer')
  }
  // Keeps its identity until the question, the actions or `openKeyboard` change, so status updates
  // alone do not hand PinnedTabs a new function.
  const renderPage = useCallback(
    (key: string) =>
      key === 'answer' ? (
        <AskingAnswerList asking_id={id} actions={actions} onWrite={openKeyboard} />
      ) : (
        <InvitationList invite={actions.invite} />
      ),
    [id, actions, openKeyboard],
  )
  return (
    <Page
      pageTitle="问题"
      loaderStatus={statuses[loading.global]}
      loaderErrorTitle={loading.reason}
      onErrorClick={actions.load}
    >
      <Body>
        <PinnedTabs
          ref={pinned}
          tabs={tabs}
          begins="here"
          header={header ? <AskingQuestion header={header} submitConcern={actions.submitConcern} /> : null}
          renderPage={renderPage}
        />
      </Body>
      <AskingBar board={board} asking_id={id} send={actions.send} onSent={handleSent} />
    </Page>
  )
}

/** A question about a company, with all answers. */
const AskingDetailPage = createRootPage(AskingDetail, { asking_detail: askingDetailReducer })

export default AskingDetailPage
