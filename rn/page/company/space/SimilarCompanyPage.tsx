/*
 * Lists companies similar to the one whose `cid` is in the route. The paged list calls the fetcher
 * with a page number and the filter, `getList` turns these into a request and reads the reply, and
 * each company becomes a card with a follow button. Each row watches its own record.
 */
import { observer } from 'mobx-react-lite'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { AppConfig } from '@/core/config/AppConfig'
import { usePagedList } from '@/core/list/usePagedList'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { readAs, record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { watchRecord } from '@/core/store/sharedRecord'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import { companyList, keyOfCompany } from '@/page/company/space/companyList'
import { FloatingCompanyCard } from '@/page/company/space/FloatingCompanyCard'
import { CompanyFollowButton } from '@/page/network/CompanyFollowButton'
import { followCompanies } from '@/page/network/followCompany'

/**
 * The index signature lets further filter fields through; `getList` adds them to the query
 * unchanged.
 */
interface Asked {
  cid?: string
  page?: number
  count?: number
  [field: string]: unknown
}

const route = record({ cid: text })
const companyPage = record({ data: companyList, remain: number })

/**
 * Page and count have defaults: `cid` 301 alone asks for page 0 with 10 companies. The reader
 * passes through `companyList`, so a company without `webcid` does not reach the page.
 */
const getList = ({ cid, page = 0, count = 10, ...others }: Asked) =>
  kt_get('sdk/member/sim_company/similar', { cid, page, count, ...others }, AppConfig.node).then(readAs(companyPage))

/** Companies like another one. */
export default function SimilarCompanyPage() {
  const companies = usePagedList({
    async fetcher(page, asked: Asked) {
      // `page` stands after the spread, so the number from the paged list wins over one in the
      // filter. A reply without `data` becomes an empty list.
      const { data: list = [], remain } = await getList({ ...asked, page })
      // The second value is the page to ask for next: after page 0 it is 1, however many companies
      // were dropped while reading.
      return [{ list, remain }, page + 1]
    },
    filter: { cid: useRoute(route).cid },
    follow: followCompanies<CompanyCardRecord>(),
  })
  return (
    <Page pageTitle="相似公司">
      <PagedFlatList
        pages={companies}
        keyExtractor={keyOfCompany}
        renderItem={renderCompany}
        contentContainerStyle={room}
        emptyText="还没有找到相似的公司"
      />
    </Page>
  )
}

/**
 * These constants stand below the component that uses them, which works because they are read at
 * render time, after the whole module has run. Outside the component they also stay the same
 * objects from one render to the next.
 */
const { Row } = makeParts(() => ({ Row: view({ paddingHorizontal: 16, paddingBottom: 12 }) }))
const room = { paddingTop: 12 }

const renderCompany = ({ item }: { item: CompanyCardRecord }) => <SimilarCompany company={item} />

/**
 * `renderCompany` is a plain function and cannot hold hooks, so the record is watched in a
 * component of its own.
 */
const SimilarCompany = observer(function SimilarCompany({ company }: { company: CompanyCardRecord }) {
  const page = usePageContext()
  // The fallbacks below use `||`, so an empty `clogo` or `name` gives way to `logo` or `cname`
  // just as a missing one does. Missing facts are filtered out before joining: an industry without
  // `people` is shown without a dot after it.
  const { webcid, name, cname, clogo, logo, industry, people, concern_status } = watchRecord(company)
  const open = () => openSchemaThrottle(page, screenRoute('CompanyRedirectSwitch', { webcid, fr: 'similar_company' }))
  return (
    <Row>
      <FloatingCompanyCard
        logo={clogo || logo}
        name={name || cname}
        text={[industry, people].filter(Boolean).join(' · ')}
        onPress={open}
      >
        <CompanyFollowButton webcid={webcid} defaultValue={concern_status} />
      </FloatingCompanyCard>
    </Row>
  )
})
