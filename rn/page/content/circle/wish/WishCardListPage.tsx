/*
 * Puts the wish wall together: one store per opened page, the tabs with their lists, the foot
 * button and the writer. The route tells the store which circle or wish to start from, and the
 * store's answers then decide what the page offers. A published wish comes back from the writer
 * through onPublished and enters the store, from which the list draws it.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { readRoute } from '@/core/config/routeFields'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { getFormattedTime } from '@/page/content/circle/wish/rankRules'
import { shareWish } from '@/page/content/circle/wish/shareWish'
import { TabType } from '@/page/content/circle/wish/TabType'
import { WishActivityStore } from '@/page/content/circle/wish/WishActivityStore'
import { WishCardListView } from '@/page/content/circle/wish/WishCardListView'
import { WishStoreContext } from '@/page/content/circle/wish/WishStoreContext'
import { WishWriter } from '@/page/content/circle/wish/WishWriter'
import { getWishIdentities, type WishIdentities } from '@/page/content/circle/wish/wishIdentities'
import { useShareAnswers } from '@/page/content/feed/useShareAnswers'
import { internCircle } from '@/page/record/circle/CircleEntrance'
import type { Gossip } from '@/page/record/gossip/Gossip'

const route = record({ gid: text, webcid: text, isComboCircle: number })

const { Foot } = makeParts(tokens => ({
  Foot: view({
    paddingTop: 8,
    paddingHorizontal: 16,
    paddingBottom: PADDING_BOTTOM + 8,
    backgroundColor: tokens['bg-card'],
  }),
}))

const WishCardListPage = observer(function WishCardListPage() {
  const { req, react_id } = usePageContext()
  // The function form builds the store on the first render alone; a new one per render would lose
  // the lists and the chosen tab.
  const [store] = useState(() => new WishActivityStore())
  const [userInfo, setUserInfo] = useState<WishIdentities>()
  const [isWriting, setWriting] = useState(false)
  useShareAnswers()

  // The identities arrive on their own, and until then the writer gets undefined. What listen
  // returns ends the listening, so it must stay the return value of the effect.
  useEffect(() => {
    const { gid, webcid, isComboCircle } = readRoute(req, route)
    store.initPage({ gid, webcid, isComboCircle })
    getWishIdentities().then(setUserInfo)
    return store.listen()
  }, [store, req])

  const changeTab = (tab: string) => {
    if (tab !== TabType.Ranking) return store.setActiveTab(tab)
    // A second tap asks for nothing that is on its way.
    if (tab === store.activeTab && store.loaderStatus === 'loading') return
    // The time is taken at the tap, before the request, because the ranking shows it as the moment
    // up to which it counts.
    store.setRankEnterTime(getFormattedTime())
    store.initRankList()
  }
  // Read from the store and not from the route: a page opened with a gid alone has no circle in
  // its route.
  const isIntern = store.webcid === internCircle
  // Only the interns' circle has a campaign that can end. Elsewhere isActive being false does not
  // stop anyone from wishing.
  const isOver = isIntern && !store.isActive
  // A page that was opened with a wish learns of the circle from the first answer.
  const canWish = store.webcid !== '' && !isOver && store.activeTab === TabType.Wish
  // The card above the ranking calls this too, where the foot button is not shown, so the checks
  // have to be here. The end of the campaign comes first, since joining the circle would no longer
  // help.
  const openWish = () => {
    if (isOver) toast('活动已经结束')
    else if (isIntern && !store.isCanPublish) toast('加入实习圈后才能许愿')
    else setWriting(true)
  }
  const onPublished = (wish: Gossip) => {
    setWriting(false)
    // The wish goes in before the tab changes, so the list already holds it when it comes to the
    // front.
    store.insertWishCard(wish)
    store.setActiveTab(TabType.Wish)
  }

  return (
    <WishStoreContext value={store}>
      <Page pageTitle="心愿墙">
        <WishCardListView
          store={store}
          onTabChange={changeTab}
          openWish={openWish}
          openShare={wish => shareWish(react_id, wish)}
        />
        {canWish ? (
          <Foot>
            <Button type="button_xl_block_blue_round" onClick={openWish}>
              发愿望
            </Button>
          </Foot>
        ) : null}
        <WishWriter
          store={store}
          userInfo={userInfo}
          webcid={store.webcid}
          visible={isWriting}
          onClose={() => setWriting(false)}
          onPublished={onPublished}
          hasGuide
        />
      </Page>
    </WishStoreContext>
  )
})

export default WishCardListPage
