/*
 * Draws a card with an ad's name, icon and words and, where the ad has a download address, a
 * button. What it shows comes from the store's pageData, so it is drawn again when the ad arrives.
 * A press on the card goes to the store as a click, while a press on the button tells the store
 * first and then drives the download.
 */
import { observer } from 'mobx-react-lite'
import type { GestureResponderEvent } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, part, text, touchable, view } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { AdWords } from '@/page/ad/card/AdWords'
import { DownloadButtonView } from '@/page/ad/download/DownloadButtonView'
import { useAdDownload } from '@/page/ad/download/useAdDownload'
import type { IncentiveVideoStore } from '@/page/ad/video/IncentiveVideoStore'

interface Props {
  store: IncentiveVideoStore
  /** The member is told that the app adds to the reward. */
  isGuide?: boolean
}

const { Card, Guide, Row, Icon, Texts, Name, Words } = makeParts(tokens => ({
  Card: touchable({
    position: 'absolute',
    right: 16,
    bottom: PADDING_BOTTOM + 16,
    left: 16,
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Guide: text({ fontSize: 17, fontWeight: '600', textAlign: 'center', color: tokens['common-primary'] }),
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
  Icon: netImage({ width: 44, height: 44, borderRadius: 8 }),
  Texts: view({ flex: 1, gap: 2 }),
  Name: text({ fontSize: 15, fontWeight: '600', color: tokens['common-primary'] }),
  Words: part(AdWords, { fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** What the ad offers, over the lower end of its video. */
export const AdOffer = observer(function AdOffer({ store, isGuide = false }: Props) {
  const { brand, icon, title, text, download } = store.pageData
  // The app's name wins over the brand, and the title over the text. An empty string falls through
  // just as a missing value does.
  const name = download?.app_name || brand
  const words = title || text
  // Before the ad has come pageData is {}, so nothing is drawn. An icon alone does not bring up
  // the card either.
  if (!name && !words && !download?.url) return null

  return (
    <Card
      accessibilityRole="none"
      activeOpacity={0.9}
      onPress={() => store.handleVideoClick(isGuide ? 'guide' : 'page')}
    >
      {isGuide && download?.url ? <Guide>下载应用，奖励再加一份</Guide> : null}
      <Row>
        {icon ? <Icon source={{ uri: icon }} /> : null}
        <Texts>
          {name ? <Name numberOfLines={1}>{name}</Name> : null}
          {words ? <Words text={words} numberOfLines={2} /> : null}
        </Texts>
        {download?.url ? <DownloadButton store={store} /> : null}
      </Row>
    </Card>
  )
})

/** Apart, since it follows each word of the host. */
const DownloadButton = observer(function DownloadButton({ store }: Pick<Props, 'store'>) {
  // The store decides what a press does during a download: with pausesDownload false, as in
  // IncentiveVideoStore, such a press is ignored.
  const download = useAdDownload({
    ad: store.pageData,
    handlePing: store.pings.handlePing,
    ignoresPressWhileRunning: !store.pausesDownload,
    opensType3: true,
  })
  // The store hears of the press before the download does. Its handleAddReward is empty in
  // IncentiveVideoStore, and a subclass may override it.
  const downloadFile = (press: GestureResponderEvent) => {
    store.handleAddReward()
    download.downloadFile(press)
  }
  const look = download.downLoadAction === '' ? inviting : {}
  // The order of the spreads matters: look replaces the hook's colours while the action is an
  // empty string, and the wrapped downloadFile replaces the hook's own, without which the store
  // would not hear of the press.
  return <DownloadButtonView download={{ ...download, ...look, downloadFile }} style={round} />
})

const inviting = { textColor: '#FFFFFF', fillColor: '#0052FF' }
const round = { height: 36, borderRadius: 18 } as const
