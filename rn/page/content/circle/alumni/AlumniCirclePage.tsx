/*
 * Draws the alumni circle: a page with a school switcher and a company list above tabs of posts
 * and people. The outer component turns the route into the first state and puts state, dispatch
 * and a set of refresh listeners into contexts; the inner ones read them through hooks, so they
 * have to be drawn beneath it. A refresh of the tabs runs the listeners that are in the set at
 * that moment. The school configuration decides whether an invitation to add a school, a loader or
 * the tabs are seen.
 */
import { type ComponentType, useEffect, useReducer, useRef, useState } from 'react'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { PinnedTabs, type PinnedTabsHandle } from '@/components/tab/PinnedTabs'
import { readRoute } from '@/core/config/routeFields'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { AlumniFeed } from '@/page/content/circle/alumni/AlumniFeed'
import { AlumniFissionCompanyList } from '@/page/content/circle/alumni/AlumniFissionCompanyList'
import { AlumniFloatEntry } from '@/page/content/circle/alumni/AlumniFloatEntry'
import { AlumniPeople } from '@/page/content/circle/alumni/AlumniPeople'
import { AlumniTalk } from '@/page/content/circle/alumni/AlumniTalk'
import { AlumniRefreshContext } from '@/page/content/circle/alumni/alumniRefresh'
import {
  AlumniCircleDispatchContext,
  AlumniCircleStateContext,
  alumniReducer,
  peopleTab,
  talkTab,
  useDispatch,
  useSelectedTabId,
  useSelectSchool,
  useTabLoaded,
  useTabs,
} from '@/page/content/circle/alumni/alumniState'
import { CompanyTalkStore } from '@/page/content/circle/alumni/CompanyTalkStore'
import { SchoolSwitcher } from '@/page/content/circle/alumni/SchoolSwitcher'
import { useAlumniCircleConfig } from '@/page/content/circle/alumni/useAlumniCircleConfig'
import { useObserverOpenPublisher, useOpenPublisher } from '@/page/content/circle/alumni/useObserverOpenPublisher'
import { WithPublish } from '@/page/content/circle/alumni/WithPublish'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import { PublishButton } from '@/page/content/feed/pages/subtab/PublishButton'
import { expChanged, openEditEduExp } from '@/page/person/editExperience'

const route = record({ webcid: text, tab_id: text })

/**
 * Without a tab in the route the talk tab is open, and without a school selectWebcid is the empty
 * text. tabLoaded starts as false, so the loader can stay until the first content has come.
 */
function openState(req: RouteRecord) {
  const { webcid = '', tab_id = talkTab } = readRoute(req, route)
  return { selectWebcid: webcid, selectTabId: tab_id, tabLoaded: false }
}

/** The schools of the member, and what goes on among those who went there too. */
export default function AlumniCirclePage() {
  // The route goes through openState for the first render alone; later changes of the state come
  // through dispatch.
  const [state, dispatch] = useReducer(alumniReducer, usePageContext().req, openState)
  // The set is made once and changed in place, so adding a listener redraws nothing. Promise.all
  // reads it when a refresh begins: the refresh ends when the slowest listener is done, or fails
  // with the first that rejects.
  const [listeners] = useState(() => new Set<() => unknown>())
  return (
    <AlumniRefreshContext value={listeners}>
      <AlumniCircleDispatchContext value={dispatch}>
        <AlumniCircleStateContext value={state}>
          <AlumniCircle refresh={() => Promise.all([...listeners].map(refresh => refresh()))} />
        </AlumniCircleStateContext>
      </AlumniCircleDispatchContext>
    </AlumniRefreshContext>
  )
}

const { Whole, Nobody, End } = makeParts(() => ({
  // The last row can be scrolled clear of what floats.
  End: view({ height: 140 }),
  Whole: view({ flex: 1 }),
  Nobody: view({ flex: 1, justifyContent: 'center', paddingBottom: 120 }),
}))

/**
 * It is apart from AlumniCirclePage because its hooks read the contexts which that one provides.
 */
function AlumniCircle({ refresh }: { refresh: () => Promise<unknown> }) {
  const { reload, loadingStatus, errMsg } = useAlumniCircleConfig()
  const isLoaded = useTabLoaded()
  const publish = useOpenPublisher()
  // What floats over the page would lie over the buttons by which people are asked.
  const isAboutPeople = useSelectedTabId() === peopleTab
  useObserverOpenPublisher()
  // Another school may have come.
  useBroadcast(expChanged, () => void reload(false))
  // No host refreshes a page of its own.
  useFeedListPage({ tabName: 'alumni_circle', onRefresh() {} })

  // This return stands below the hooks, so their order stays the same whichever branch is drawn.
  // The broadcast about changed experience is therefore heard here too, and a school added from
  // this button leads to a reload.
  if (loadingStatus === 'empty')
    return (
      <Page pageTitle="校友圈">
        <Nobody>
          <EmptyPageView
            title="还没有加入校友圈"
            subtitle="补充教育经历，就能找到你的校友"
            btnText="去补充"
            btnClick={() => openEditEduExp(-1)}
          />
        </Nobody>
      </Page>
    )
  // A loadingStatus that is not empty wins. Without one, the page still counts as loading until
  // useTabLoaded says yes: the configuration may be there while the first tab has nothing to show
  // yet.
  return (
    <Page
      pageTitle="校友圈"
      loaderStatus={loadingStatus || (isLoaded ? 'success' : 'loading')}
      loaderErrorTitle={errMsg}
      onErrorClick={() => reload()}
    >
      <Whole>
        <WithPublish>
          <AlumniTabs refresh={refresh} />
        </WithPublish>
        {isAboutPeople ? null : (
          <>
            {publish ? <PublishButton onPress={publish} /> : null}
            <AlumniFloatEntry />
          </>
        )}
      </Whole>
    </Page>
  )
}

/**
 * Each mounted company tab keeps a store of its own across redraws. AlumniFeed loads it and closes
 * it.
 */
function CompanyTalk() {
  const [store] = useState(() => new CompanyTalkStore())
  return <AlumniFeed store={store} feedCardMap={MainFeedCardMap} emptyText="还没有人聊公司" />
}

/** What a tab shows, by its id. Those beside the first are names of our own; all others are about companies. */
const contents: Record<string, ComponentType | undefined> = { [talkTab]: AlumniTalk, [peopleTab]: AlumniPeople }

/**
 * An id that is not in contents falls back to CompanyTalk. The people tab gets no room at its end,
 * as nothing floats over it.
 */
const drawTab = (id: string) => {
  const Content = contents[id] ?? CompanyTalk
  return (
    <>
      <Content />
      {id === peopleTab ? null : <End />}
    </>
  )
}

function AlumniTabs({ refresh }: { refresh: () => Promise<unknown> }) {
  const page = useRef<PinnedTabsHandle>(null)
  const tabs = useTabs() ?? []
  const dispatch = useDispatch()
  const { webcid } = useSelectSchool() ?? {}
  // Holds the school that the tabs were last drawn for. It begins with the current one, so the
  // effect does not start over on mount.
  const shown = useRef(webcid)
  // A change from school a to b finds a in the ref, starts the tabs over and then stores b.
  // Without storing it, a later return to a would go unnoticed.
  useEffect(() => {
    if (shown.current !== webcid) page.current?.startOver()
    shown.current = webcid
  }, [webcid])
  // The tab that is open lives in the shared state: a change is dispatched, and comes back through
  // useSelectedTabId.
  return (
    <PinnedTabs
      ref={page}
      tabs={tabs.map(({ id, name = '' }) => ({ key: id, name }))}
      openTab={useSelectedTabId()}
      begins="here"
      onChangeTab={payload => dispatch({ type: 'selectTab', payload })}
      header={
        <>
          <SchoolSwitcher />
          <AlumniFissionCompanyList />
        </>
      }
      renderPage={drawTab}
      onRefresh={refresh}
    />
  )
}
