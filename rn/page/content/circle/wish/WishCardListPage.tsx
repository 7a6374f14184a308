import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { getReqFieldsCompatibility } from '@/core/config/routeFields'
import { afterSheet } from '@/core/message/afterSheet'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { internWebcid } from '@/page/content/circle/wish/cardCovers'
import { PublishWishModal } from '@/page/content/circle/wish/PublishWishModal'
import { getFormattedTime } from '@/page/content/circle/wish/rankRules'
import { TabType } from '@/page/content/circle/wish/TabType'
import { WishActivityStore } from '@/page/content/circle/wish/WishActivityStore'
import { WishCardListView } from '@/page/content/circle/wish/WishCardListView'
import { WishGuide } from '@/page/content/circle/wish/WishGuide'
import { WishStoreContext } from '@/page/content/circle/wish/WishStoreContext'
import { getWishIdentities, type WishIdentities } from '@/page/content/circle/wish/wishIdentities'
import { openSharePage } from '@/page/content/post/actions/cardActions'
import type { Gossip } from '@/page/content/record/gossip/Gossip'

const { Foot } = makeParts(tokens => ({
  Foot: view({
    paddingTop: 8,
    paddingHorizontal: 16,
    paddingBottom: PADDING_BOTTOM + 8,
    backgroundColor: tokens['bg-card'],
  }),
}))

const WishCardListPage = observer(function WishCardListPage() {
  const { req, react_id, auth_info } = usePageContext()
  const [store] = useState(() => new WishActivityStore())
  const [userInfo, setUserInfo] = useState<WishIdentities>()
  const [isWriting, setWriting] = useState(false)
  const [published, setPublished] = useState<Gossip>()

  useEffect(() => {
    const { gid, webcid, isComboCircle } = getReqFieldsCompatibility(req, ['gid', 'webcid', 'isComboCircle'])
    store.initPage({ gid, webcid, isComboCircle: Number(isComboCircle) })
    getWishIdentities().then(setUserInfo)
    return store.listen()
  }, [store, req])

  const changeTab = (tab: string) => {
    store.setActiveTab(tab)
    if (tab !== TabType.Ranking) return
    store.setRankEnterTime(getFormattedTime())
    store.initRankList()
  }
  const isIntern = store.webcid === internWebcid
  const openWish = () => {
    if (isIntern && !store.isCanPublish) toast('加入实习圈后才能许愿')
    else setWriting(true)
  }
  const openShare = (card?: Gossip) => {
    if (card) openSharePage({ reactId: react_id, cardData: card, type: 'gossip', from: 'list' })
  }

  const onPublished = async (wish: Gossip) => {
    setWriting(false)
    setPublished(wish)
    toast('许愿成功')
    store.insertWishCard(wish)
    store.setActiveTab(TabType.Wish)
    const { u = '' } = auth_info
    // A storage that cannot be read may have it noted.
    const isKnown = await store.checkShowPublishWishGuide(u).catch(() => true)
    if (!isKnown) afterSheet(() => store.setShowPublishWishGuide(true, u))
  }

  return (
    <WishStoreContext value={store}>
      <Page pageTitle="心愿墙">
        <WishCardListView store={store} onTabChange={changeTab} openWish={openWish} openShare={openShare} />
        {store.activeTab === TabType.Ranking || (isIntern && !store.isActive) ? null : (
          <Foot>
            <Button type="button_xl_block_blue_round" onClick={openWish}>
              发愿望
            </Button>
          </Foot>
        )}
        <PublishWishModal
          visible={isWriting}
          webcid={store.webcid}
          cover={store.cardCover}
          wishContent={store.wishContent}
          userInfo={userInfo}
          onClose={() => setWriting(false)}
          onPublished={onPublished}
        />
        {store.showPublishWishGuide ? (
          <WishGuide
            onShare={() => openShare(published)}
            onHide={() => store.setShowPublishWishGuide(false, auth_info.u ?? '')}
          />
        ) : null}
      </Page>
    </WishStoreContext>
  )
})

export default WishCardListPage
