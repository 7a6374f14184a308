/*
 * Shows the companies where alumni of the selected school work, a few in a card and the full list
 * in a popup. An AlumniFissionStore, one for each school, holds what is unlocked and whether the
 * popup or the question is open. A press on a company leads into its circle, to the question
 * whether to unlock it, or to a web page, depending on that store. After an unlock the store
 * changes and the observer redraws the tiles.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, use, useEffect, useState } from 'react'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { PopupModal } from '@/components/overlay/PopupModal'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { AppConfig } from '@/core/config/AppConfig'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { PageStateContext } from '@/core/page/PageStateContext'
import { appendParams } from '@/core/util/urls'
import { AlumniFissionCompanyItem } from '@/page/content/circle/alumni/AlumniFissionCompanyItem'
import { AlumniFissionStore } from '@/page/content/circle/alumni/AlumniFissionStore'
import { type FissionCompany, getAllCompanies, readCompanies } from '@/page/content/circle/alumni/alumniFissionApi'
import { useObserverRefresh } from '@/page/content/circle/alumni/alumniRefresh'
import { useSelectSchool } from '@/page/content/circle/alumni/alumniState'

const { Card, Head, Title, All, AllText, Grid, Companies, Room } = makeParts(tokens => ({
  Card: view({ marginTop: 8, padding: 16, paddingTop: 12, backgroundColor: tokens['bg-card'] }),
  Head: view({ flexDirection: 'row', alignItems: 'center', marginBottom: 12 }),
  Title: text({ flex: 1, fontSize: 15, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  All: touchable({}),
  AllText: text({ fontSize: 13, color: tokens['common-secondary'] }),
  Grid: view({ flexDirection: 'row', flexWrap: 'wrap', columnGap: '2.6%', rowGap: 8 }),
  Companies: scrollView({ flexShrink: 1, paddingHorizontal: 16 }),
  Room: view({ height: 16 }),
}))

/** Two rows of them. */
const mostShown = 8
const activity = `${AppConfig.public_web}n/growth/m/activity/alumnus-fission/`

/** The companies where alumni of the selected school work. */
export function AlumniFissionCompanyList() {
  const { sid } = useSelectSchool() ?? {}
  // The key makes a new component, and with it a new store, when the school changes. The store
  // takes its sid once, so without the key it would go on showing the former school.
  return <CompaniesOf key={sid} sid={sid} />
}

const CompaniesOf = observer(function CompaniesOf({ sid }: { sid?: number | string }) {
  const context = usePageContext()
  const { appearKey } = use(PageStateContext)
  const [store] = useState(() => new AlumniFissionStore(sid))
  const { home, isPopupOpen, isAsking, company } = store
  // A failure is swallowed here, and the companies already shown stay. Without a sid the store
  // asks for nothing.
  const load = () => store.load().catch(() => {})
  // On its web pages the member earns what unlocks a company.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time that the page comes to the front
  useEffect(() => void load(), [store, appearKey])
  // The store's close is itself the cleanup: it drops the requests and clears the timer that may
  // still be about to open the question.
  useEffect(() => store.close, [store])
  useObserverRefresh(load)

  // The order of the checks matters. Whoever may enter goes in without spending anything; next
  // comes an unlock chance, and the web page is what remains. A locked company with unlock_count 1
  // brings the question; with 0 it leads to invite, or to certify if is_cert_complete is false.
  const press = (pressed: FissionCompany) => {
    const { cid, web_cid: webcid } = pressed
    if (store.mayEnter(pressed))
      return openSchemaThrottle(context, screenRoute('GossipCircle', { webcid, fr: 'alumni' }))
    // If the popup is open, ask closes it first and shows the question 100 ms later.
    if (home.unlock_count > 0) return store.ask(pressed)
    const page = home.is_cert_complete ? 'invite' : 'certify'
    openSchemaThrottle(context, appendParams(activity + page, { sid, webcid, cid, exp_id: home.exp_id }))
  }
  // Card and popup share this function, so a tile looks and acts the same in both.
  const draw = (item: FissionCompany) => (
    <AlumniFissionCompanyItem
      key={item.cid}
      item={item}
      lock={!store.isUnlocked(item)}
      isCertComplete={Boolean(home.is_cert_complete)}
      onPress={() => press(item)}
    />
  )

  // Unlocked companies come first and so get the places in the card: with 3 unlocked and 10 locked
  // ones, it shows those 3 and the first 5 locked.
  const companies = [...home.unlocked_companies, ...home.locked_companies]
  // Before the first load both lists are blank, so nothing is drawn, not even an empty card.
  if (companies.length === 0) return null
  return (
    <Card>
      <Head>
        <Title>校友在这些公司</Title>
        <All accessibilityRole="link" hitSlop={10} onPress={store.openPopup}>
          <AllText>全部公司</AllText>
        </All>
      </Head>
      <Grid>{companies.slice(0, mostShown).map(draw)}</Grid>
      <PopupModal visible={isPopupOpen} title="校友在这些公司" footer={null} onClose={store.closePopup}>
        <AllCompanies draw={draw} />
      </PopupModal>
      <ConfirmDialog
        visible={isAsking}
        title="解锁这家公司的同事圈？"
        contentText={`会用掉 1 次解锁机会，之后可以随时进入「${company?.name ?? ''}」`}
        okText="确认解锁"
        onOk={store.unlock}
        onRequestClose={store.stopAsking}
      />
    </Card>
  )
})

/**
 * An answer that readCompanies turns into null or undefined becomes an empty list. A failed
 * request still rejects, for useRecord to deal with.
 */
const fetchCompanies = async () => readCompanies(await getAllCompanies()) ?? []

/** Asked for when the popup opens. */
function AllCompanies({ draw }: { draw: (company: FissionCompany) => ReactNode }) {
  // This list is fetched apart from the store's home, while the locks on its tiles still come from
  // there, through draw.
  const all = useRecord({ fetcher: fetchCompanies })
  return (
    <RecordLoader record={all}>
      {companies => (
        <Companies>
          <Room />
          <Grid>{companies.map(draw)}</Grid>
          <Room />
        </Companies>
      )}
    </RecordLoader>
  )
}
