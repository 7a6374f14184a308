/*
 * Lists the employers of the year under a board header, from a WorthGoListStore that the caller
 * may replace. An effect asks for the awards and the first page together; after that the end of
 * the list calls loadMore and a tap on the error calls retry. The remaining props are spread last
 * into HotRows, so a caller's listRef, footer or footer handler gets through unchanged.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, useCallback, useEffect } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { trackEvent } from '@/core/tracking/trackEvent'
import { BoardHeader } from '@/page/content/hot/companies/BoardHeader'
import { companyKey } from '@/page/content/hot/companies/CompanyWellStore'
import { EmployerIndexRules } from '@/page/content/hot/companies/EmployerIndexRules'
import { getHeaderInfo } from '@/page/content/hot/companies/getHeaderInfo'
import { RankedCompanyRow } from '@/page/content/hot/companies/RankedCompanyRow'
import type { HotPaneProps } from '@/page/content/hot/HotPaneProps'
import { HotRows } from '@/page/content/hot/HotRows'
import type { RankedCompany } from '@/page/content/hot/hotApi'

interface Props extends HotPaneProps {
  /** Of the campaign, where it is not that of the employer board. */
  store?: HotPaneProps['rootStore']['worthGoListStore']
  /** Names the page in records. */
  fr: string
  /** Another end of the list than the way to the next tab. */
  renderFooter?: () => ReactNode
}

export const EVENT_NAME = 'hotpost_list.worth_company_list'

/** The employers of the year. */
const WorthGoList = observer(function WorthGoList({
  rootStore,
  store = rootStore.worthGoListStore,
  fr,
  ...listProps
}: Props) {
  const { list, loaderStatus, loaderErrorMsg, remain, campaignPhase, loadMore, retry } = store
  useEffect(() => {
    // load turns a failure into loaderStatus "error" instead of rejecting, so the record is sent
    // after a failed load as well.
    store.initData().then(() => trackEvent(`${EVENT_NAME}.all.show`, { fr }))
  }, [store, fr])
  const renderCompany = useCallback(
    ({ item, index }: ListRenderItemInfo<RankedCompany>) => (
      <RankedCompanyRow company={item} index={index} exposureKey={keyOf(item, index)} event={EVENT_NAME} fr={fr} />
    ),
    [fr],
  )
  return (
    <HotRows
      data={list}
      keyExtractor={keyOf}
      renderItem={renderCompany}
      listKey="worth_go"
      ListHeaderComponent={<BoardHeader store={store} />}
      // Where a header stands, it leads to them.
      rules={getHeaderInfo(0, campaignPhase) ? null : <EmployerIndexRules />}
      loaderStatus={loaderStatus}
      errorMsg={loaderErrorMsg}
      remain={remain}
      onErrorClick={retry}
      onEndReached={loadMore}
      {...listProps}
    />
  )
})

/**
 * The store appends pages without looking for companies that are already there, so the index keeps
 * two entries of one company apart, as in "0 301" and "15 301".
 */
const keyOf = (company: RankedCompany, index: number) => `${index} ${companyKey(company)}`

export default WorthGoList
