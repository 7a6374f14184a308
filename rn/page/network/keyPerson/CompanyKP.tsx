/*
 * Loads companies page by page and shows the key persons of one of them. Which one is worked out
 * on each render from the member's tap and the loaded list, so no effect has to keep the two in
 * step. Until there is a company, a loader takes the place of the people. The selector is passed
 * to KeyPersonList as a child and reports a tap back through setChosen.
 */
import { useState } from 'react'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { usePagedList } from '@/core/list/usePagedList'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, id, text } from '@/core/record/values'
import { CompanySelector } from '@/page/network/keyPerson/CompanySelector'
import { getCompanyList } from '@/page/network/keyPerson/companyKpApi'
import { KeyPersonList } from '@/page/network/keyPerson/KeyPersonList'
import { KPFeedback } from '@/page/network/keyPerson/KPFeedback'

/** The company that is asked for comes first. */
const route = record({ cid: id, fr: text, interceptHighValuePaidAddFriend: flag })

interface Filter {
  uid: number | string
  cid?: number | string
}

async function fetchCompanies(page: number, filter: Filter) {
  const { list = [], has_more } = await getCompanyList({ ...filter, page })
  // Turns has_more into a number that remains: 1 or "1" gives 1, while 0 or a missing value gives
  // 0. The second item is the page to ask for next.
  return [{ list, remain: Number(Number(has_more) === 1) }, page + 1] as const
}

/** Who decides in the companies that the member may want to work with. */
export default function CompanyKP() {
  const { u: uid } = usePageContext().auth_info
  const { cid: first, ...wishes } = useRoute(route)
  // The cid of the route only goes along in the filter; it is not put into chosen, which stays
  // undefined until a tap.
  const companies = usePagedList({ fetcher: fetchCompanies, filter: { uid: uid ?? '', cid: first } })
  const [chosen, setChosen] = useState<number | string>()
  const [isFeedbackOpen, setFeedbackOpen] = useState(false)
  const { list, status, errorMsg, refresh, fetchMore } = companies
  // With companies 7 and 9 loaded and no tap yet this is 7; after a tap on 9 it stays 9 while
  // further pages come in. An empty list leaves it undefined, which also hides the feedback
  // button.
  const cid = chosen ?? list[0]?.cid
  return (
    <Page
      CustomTitleBar={
        <TitleBar
          title="关键决策人"
          rightComponent={cid ? <RightButton onPress={() => setFeedbackOpen(true)}>反馈</RightButton> : null}
        />
      }
    >
      {cid ? (
        <KeyPersonList {...wishes} uid={uid ?? ''} cid={cid}>
          <CompanySelector companies={list} cid={cid} onChoose={setChosen} onEndReached={fetchMore} />
        </KeyPersonList>
      ) : (
        <BlockLoader
          status={status}
          loaderErrorTitle={errorMsg}
          onErrorClick={refresh}
          emptyText="当前暂无数据"
          wrapperStyle={low}
        />
      )}
      <KPFeedback visible={isFeedbackOpen} uid={uid} cid={cid} onClose={() => setFeedbackOpen(false)} />
    </Page>
  )
}

const low = { marginTop: 20 }
