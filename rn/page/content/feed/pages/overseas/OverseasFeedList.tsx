/*
 * Shows the posts about one country under a bar that names it, with a full-screen choice of
 * others. One `OverseasFeedListStore` holds the posts, the countries and the current country,
 * which is set from the first page of posts. Opening, retrying, switching and pulling all go
 * through that store.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { hostRefresh } from '@/core/events/hostRefresh'
import { CountrySwitchModal } from '@/page/content/feed/pages/overseas/CountrySwitchModal'
import { CurrentCountryBar } from '@/page/content/feed/pages/overseas/CurrentCountryBar'
import { OverseasFeedListStore } from '@/page/content/feed/pages/overseas/OverseasFeedListStore'
import { ChosenFeedList } from '@/page/content/feed/pages/profession/ChosenFeedList'
import { useFeedTab } from '@/page/content/feed/pages/subtab/useFeedTab'

/** What members write about the country that they have chosen. */
const OverseasFeedList = observer(function OverseasFeedList() {
  const [store] = useState(() => new OverseasFeedListStore())
  const { curCountry, allCountry, extraFeedInfo } = store
  const [visible, setVisible] = useState(false)

  // Shared by the first load, the retry and the switch. A failed load answers nothing, and then
  // `setEntrance` is not called.
  const showEntrance = async (loading: ReturnType<typeof store.initList>) => {
    const reply = await loading
    if (reply) setEntrance(reply.template_id)
  }
  const load = () => {
    // Not waited for: the posts can show before the countries are there, and if that request fails
    // the store keeps the countries it has.
    store.getCountrys()
    return showEntrance(store.startOver())
  }
  const { scrollViewRef, setEntrance } = useFeedTab({
    store,
    tabName: extraFeedInfo.tab,
    async refresh(tellStart) {
      // With a country the store refreshes by itself, and the rest of this method is skipped.
      if (curCountry?.id) return store.refreshData(tellStart)
      // While no country is known there is nothing to refresh. The host's spinner has to end all the same.
      if (store.loaderStatus === 'error') await load()
      // The status is read again after `load`: a retry that fails once more ends the spinner with
      // its message, one that succeeds ends it without.
      hostRefresh.complete(store.loaderStatus === 'error' ? store.loaderErrorMsg : '')
    },
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    load()
  }, [store])

  return (
    <>
      <ChosenFeedList
        store={store}
        onRetry={load}
        extraFeedInfo={extraFeedInfo}
        listRef={scrollViewRef}
        isMainScrollView
        footerText={store.list.length > 0 ? undefined : ''}
        ListHeaderComponent={
          <CurrentCountryBar
            country={curCountry?.name}
            hideSwitch={!curCountry?.id}
            openSelectDilag={() => setVisible(true)}
          />
        }
      />
      <CountrySwitchModal
        visible={visible}
        onClose={() => setVisible(false)}
        onSelectCountry={country => showEntrance(store.initList(country))}
        countrys={allCountry}
        curCountry={curCountry}
        saveCountry={store.saveCountry}
      />
    </>
  )
})

export default OverseasFeedList
