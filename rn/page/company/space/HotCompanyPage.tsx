/*
 * Joins the list of companies to navigation and tracking. One store is made per mounted screen;
 * the effect loads it and listens for changes in following until the screen goes. The view gets
 * the store itself and switches categories on it, while each tap that leads elsewhere comes back
 * here as a callback. The `fr` of the route decides where a company opens and what the search is
 * told.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { hearAll } from '@/core/events/broadcastOf'
import { openSchema, openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { logV2 } from '@/core/tracking/pingUrls'
import { appendParams } from '@/core/util/urls'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import { HotCompanyStore } from '@/page/company/space/HotCompanyStore'
import { HotCompanyView } from '@/page/company/space/HotCompanyView'

const route = record({ fr: text })
const searchBar = { search_focus: true, show_search_title: true, search_keyword: '', search_hint: '输入公司名' }

/** Leads to companies whose space is worth following. Those who sell come for their ratings. */
const HotCompanyPage = observer(function HotCompanyPage() {
  const page = usePageContext()
  const isForSale = useRoute(route).fr === 'sale'
  const [store] = useState(() => new HotCompanyStore())
  useEffect(() => {
    store.initData()
    return hearAll(store.listen(), store.pages.close)
  }, [store])

  // Built anew only when the page or the route's purpose changes, so `onShow` stays the same
  // function and the view can keep its row renderer.
  const taps = useMemo(() => {
    const tell = (action: 'show' | 'click') => logV2(page, 'hot_company_card', { action })
    return {
      onShow: () => tell('show'),
      goCompanyMiddle({ webcid }: CompanyCardRecord) {
        // With `?fr=sale` a tap on company 301 opens CompanyRatingList, otherwise
        // CompanyDetailPage. Both get `webcid` 301 and `hot_company` as `fr`, not the `fr` this
        // page came with.
        const screen = isForSale ? 'CompanyRatingList' : 'CompanyDetailPage'
        openSchemaThrottle(page, screenRoute(screen, { webcid, fr: 'hot_company' }))
        tell('click')
      },
    }
  }, [page, isForSale])

  const openCompany = useTapOnce(taps.goCompanyMiddle)
  const goSearchCompany = () => {
    const address = `${AppConfig.node}company/company_search`
    // `forsale` is sent in both cases, as 1 or 0.
    openSchema(page, appendParams(address, { fr: 'hot_company', forsale: isForSale ? 1 : 0 }), searchBar)
  }
  return (
    <HotCompanyView
      store={store}
      onShow={taps.onShow}
      onOpen={openCompany}
      onSearch={goSearchCompany}
      onOpenFollowed={() => openSchemaThrottle(page, screenRoute('MyFollowCompanyPage'))}
    />
  )
})

export default HotCompanyPage
