/*
 * Draws three equal buttons in a row, each with an icon and a name, and calls the handler that
 * belongs to the one pressed. It decides nothing about where a press leads. The space above the
 * row depends on the page's request and the platform, and is exported as a function so that it can
 * be computed without rendering.
 */
import { useWindowDimensions } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { isIOS } from '@/core/device/isIOS'
import { usePageContext } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { isNetworkUseV7Style } from '@/page/network/networkTabs'
import feed from '@/resource/publish/feed.png'
import mood from '@/resource/publish/mood.png'
import question from '@/resource/publish/question.png'

interface Props {
  pubMoodClick?: () => void
  pubNormalClick?: () => void
  pubQAClick?: () => void
}

const { Row, Entrance, Icon, Name } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 }),
  Entrance: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Icon: image({ width: 20, height: 20, marginRight: 6 }),
  Name: text({ fontSize: 14, fontWeight: '500', color: tokens['common-primary'] }),
}))

/**
 * Gives 16 unless the request asks for the V7 style, then 12 on iOS and 8 elsewhere. A missing
 * request counts as the older style.
 */
export function getEntranceWrapPaddingTop(req?: Partial<RouteRecord>) {
  if (!isNetworkUseV7Style(req)) return 16
  return isIOS() ? 12 : 8
}

/** The ways to post to friends, in a row. */
export function PubEntranceV1({ pubMoodClick, pubNormalClick, pubQAClick }: Props) {
  const { req } = usePageContext()
  // Of the 48, 32 is the row's side padding and 16 is left for two gaps of 8. A window of 360
  // gives buttons of 104.
  const width = (useWindowDimensions().width - 48) / 3
  const entrances = [
    { type: 'mood', text: '发心情', icon: mood, press: pubMoodClick },
    { type: 'feed', text: '发动态', icon: feed, press: pubNormalClick },
    { type: 'q_a', text: '问好友', icon: question, press: pubQAClick },
  ]
  return (
    <Row style={{ paddingTop: getEntranceWrapPaddingTop(req) }}>
      {entrances.map(({ type, text, icon, press }) => (
        <Entrance key={type} style={{ width }} onPress={press}>
          <Icon source={icon} />
          <Name>{text}</Name>
        </Entrance>
      ))}
    </Row>
  )
}
