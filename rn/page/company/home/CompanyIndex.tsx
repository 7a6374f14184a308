/*
 * Ties one store, one scroll value and two refs together into the home of a company. When it opens
 * it listens, loads, picks the first tab and sends the show pings. A tap goes to the tab list
 * through its ref, and the list reports its tab to the store, from which the open tab is worked
 * out again. The tab contents get the store, the pings and the ways to move through one shared
 * object.
 */
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { Animated } from 'react-native'
import type { PinnedTabsHandle } from '@/components/tab/PinnedTabs'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { shareToChannel } from '@/core/share/shareToChannel'
import { logV2 } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { CompanyPageStore } from '@/page/company/data/CompanyPageStore'
import type { CompanyPing } from '@/page/company/data/CompanyPing'
import { CorpAccountMissingView } from '@/page/company/data/CorpAccountMissingView'
import { type CompanyTab, type CompanyTabKey, getDefaultItem } from '@/page/company/data/companyTabs'
import { shownSkin } from '@/page/company/data/defaultSkinStyle'
import { CompanyHeader } from '@/page/company/home/CompanyHeader'
import { CompanyIndexView } from '@/page/company/home/CompanyIndexView'
import { CompanyTitleBar } from '@/page/company/home/CompanyTitleBar'
import { type CompanyHome, companyTabContents } from '@/page/company/home/companyTabContents'
import { companyShareCard, companyShareRows } from '@/page/company/home/shareCompany'
import { ContentSharePanel, type ContentSharePanelHandle } from '@/page/post/bar/share/ContentSharePanel'

const route = record({ webcid: text, fr: text, from: text, tab: text, default_tab: text })

/** The home of a company: what it is, and in tabs what it offers, says and is said of it. */
const CompanyIndex = observer(function CompanyIndex() {
  const page = usePageContext()
  const query = useRoute(route)
  const { webcid } = query
  // The initializer runs once per mount. The effect and the shared object below depend on this
  // store, so a new one on each render would load the page again and again.
  const [store] = useState(() => new CompanyPageStore())
  const [scrollY] = useState(() => new Animated.Value(0))
  const tabList = useRef<PinnedTabsHandle>(null)
  const sharePanel = useRef<ContentSharePanelHandle>(null)

  // Its ping is a dependency of the effect below, so a new query or webcid not only rebuilds this
  // object but also stops the listening and loads anew.
  const home = useMemo((): CompanyHome => {
    const ping: CompanyPing = (event, fields) => {
      // This is the tab the route asks for, not the one now open, and 0 if it asks for none that
      // exists. It is looked up at each ping, so the tabs of the server count as soon as they are
      // in the store.
      const tab = getDefaultItem(store.tabs, query)?.id ?? 0
      // The given fields come last and so win over fr, webcid and tab.
      logV2(page, event, { fr: query.fr || query.from, webcid, tab, ...fields })
    }
    const goToTab = (wanted: CompanyTabKey) => {
      // One that the company does not have leads to its first.
      const tab = store.tabs.find(({ key }) => key === wanted) ?? store.tabs[0]
      if (tab) tabList.current?.goToTab(tab.key, 'top')
    }
    return { store, webcid, ping, goToTab, showFirstRow: () => tabList.current?.showBar() }
  }, [store, page, query, webcid])
  const { ping } = home

  useEffect(() => {
    const stop = store.listen({ webcid })
    // A load that is under way is not cancelled on leaving. This flag keeps its late answer from
    // sending pings or setting a tab.
    let isOpen = true
    store.init({ webcid }).then(() => {
      if (!isOpen) return
      // Whoever has chosen a tab meanwhile stays there.
      if (!store.currentTab) {
        // With the default tabs, default_tab 2 and tab 3 give the job tab, as default_tab goes
        // first; tab 6 gives the reviews whatever default_tab says. If nothing matches, no tab
        // ping is sent and the first tab opens.
        const wanted = getDefaultItem(store.tabs, query)
        if (wanted) ping(`company_index.tab.${wanted.key}.show`)
        store.updateCurrentTab((wanted ?? store.tabs[0])?.key ?? '')
      }
      ping('company_index.all.all.show')
    })
    return () => {
      isOpen = false
      stop()
    }
  }, [store, webcid, query, ping])

  // The store is not set here: the list does that through onChangeTab. openTab is declared further
  // down, which works because it is read only on a tap, after the render has finished.
  const onTabClickHandle = (tab: CompanyTab) => {
    if (tab.key === 'feed') ping('company_index.selected_content.tab.click', { webcid })
    ping(`company_index.tab.${tab.key}.click`)
    ping(`company_index.tab.${tab.key}.show`)
    if (!tab.key) return
    if (tab.key === openTab) tabList.current?.showBar()
    else tabList.current?.goToTab(tab.key)
  }
  // They stay the same, so that another tab draws neither the title bar nor the header anew.
  const goShare = useTapOnce(() => {
    ping('company_index.all.share.click')
    sharePanel.current?.show(companyShareRows(webcid))
  })
  const onFollowed = useCallback(
    (status: number) => {
      // A status of 0 loads nothing and leaves the row of companies as it is.
      if (status) store.getRecmmendCompany({ webcid })
    },
    [store, webcid],
  )

  // If job was chosen and the server's tabs lack it, the first of them is open while the store
  // still holds job. An empty currentTab is passed on as it is, so that the view can show its
  // spinner.
  const { companyData, tabs, currentTab } = store
  // The server may have other tabs than the one that was chosen before its answer.
  const openTab = tabs.some(({ key }) => key === currentTab) || !currentTab ? currentTab : tabs[0]?.key
  // Stays the same function as long as home does. A key without contents gives undefined, hence an
  // empty tab.
  const renderPage = useMemo(() => (key: string) => companyTabContents[key as CompanyTabKey]?.(home), [home])
  // Undefined data means still loading or failed, which the header shows; only an object without
  // keys means no such company. This return has to stay below the hooks, since React needs them
  // called in the same order on each render.
  if (companyData && Object.keys(companyData).length === 0) return <CorpAccountMissingView />
  return (
    <>
      <CompanyIndexView
        ref={tabList}
        tabs={tabs}
        openTab={openTab}
        skin={shownSkin(store.skinData)}
        scrollY={scrollY}
        titleBar={
          <CompanyTitleBar store={store} webcid={webcid} scrollY={scrollY} onShare={goShare} onFollowed={onFollowed} />
        }
        header={<CompanyHeader store={store} webcid={webcid} ping={ping} onFollowed={onFollowed} />}
        renderPage={renderPage}
        onPressTab={onTabClickHandle}
        onChangeTab={store.updateCurrentTab}
      />
      <ContentSharePanel
        ref={sharePanel}
        onPressItem={({ share_channel }) =>
          shareToChannel(page.react_id, companyShareCard(companyData ?? {}, webcid), share_channel)
        }
      />
    </>
  )
})

export default CompanyIndex
