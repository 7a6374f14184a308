/*
 * Puts the card game on a scrolling page, with avatars turning behind it and a title bar over it.
 * The game and the avatars are two separate records, so either can be drawn without the other.
 * When a card is done with, its id goes into the filter of the game's record, whose data feeds
 * both the card and the block below it. A change of the member's data makes the game load again.
 */
import { useRef, useState } from 'react'
import { ScrollView } from 'react-native'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import type { FadingTitleBarHandle } from '@/components/bar/FadingTitleBarProps'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useBroadcast } from '@/core/events/useBroadcast'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { InView } from '@/core/exposure/InView'
import { useRecord } from '@/core/list/useRecord'
import { showDialog } from '@/core/message/showDialog'
import { AvatarOrbit } from '@/page/network/deck/AvatarOrbit'
import { CardWipeView, ImproveBlock } from '@/page/network/deck/CardWipeView'
import { getOrbitAvatars, getWipeGame } from '@/page/network/deck/wipeGame'

/**
 * `Bar` lies over the scrolling part, and the `paddingTop` of `Ground` keeps the stage clear of it
 * at the top.
 */
const { Frame, Bar, Ground, Stage, Below } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Bar: view({ position: 'absolute', top: 0, right: 0, left: 0 }),
  Ground: part(AngleGradient, { flexGrow: 1, paddingTop: 100 }),
  Stage: view({ alignItems: 'center', justifyContent: 'center', flexGrow: 1, minHeight: 480 }),
  Below: view({ paddingHorizontal: 16, paddingBottom: 40 }),
}))

const rules = '每天有几张盖住的卡片。擦开一半，就能看到后面的人，也可以马上加为好友。'
const menu = [{ title: '玩法说明', callback: () => showDialog('玩法说明', rules, [{ text: '知道了' }]) }]
const content = { flexGrow: 1 }

/** A game: whoever has completed the profile wipes cards, and finds people. */
export default function CardWipePage() {
  const { tokens, isDark } = useTheme()
  // The bar is updated through its handle, so scrolling sets no state on this page.
  const bar = useRef<FadingTitleBarHandle>(null)
  // Undefined until the first card is done, so the first request names none.
  const [wiped, setWiped] = useState<number | string>()
  const game = useRecord({ fetcher: getWipeGame, filter: { wiped } })
  const orbit = useRecord({ fetcher: getOrbitAvatars })
  // Filling in the profile may give the right to wipe, which only a new answer can show.
  useBroadcast(userInfoChanged, game.retry)

  // Until there is data the list is empty and `AvatarOrbit` is left out, since it takes slots
  // modulo the list's length.
  const { avatars = [] } = orbit.data ?? {}
  return (
    <Frame>
      <InView mode="scrollView">
        <ScrollView
          contentContainerStyle={content}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => bar.current?.updateByScrollY(nativeEvent.contentOffset.y)}
        >
          <Ground colors={[isDark ? '#1C2B52' : '#C9DAFF', tokens['bg-page']]}>
            <Stage>
              {avatars.length > 0 ? <AvatarOrbit avatars={avatars} /> : null}
              <RecordLoader record={game}>
                {found => <CardWipeView game={found} onNext={() => setWiped(found.card?.id)} />}
              </RecordLoader>
            </Stage>
            <Below>{game.data ? <ImproveBlock game={game.data} /> : null}</Below>
          </Ground>
        </ScrollView>
      </InView>
      <Bar>
        <FadingTitleBar ref={bar} title="擦一擦" fullMode useSetNativeProps transparentStatusBarBg menu={menu} />
      </Bar>
    </Frame>
  )
}
