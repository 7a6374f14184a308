/*
 * Stacks the top of a topic's page: the picture at the back, an empty space for the title bar, and
 * the header in front. `ground` steers all of it: the picture takes it as it is, and `lookOn`
 * turns it into the look that decides the header's theme and whether it sits on a card. The
 * header's data comes from the store, which is read inside an observer, so changes there draw the
 * section again.
 */
import { observer } from 'mobx-react-lite'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { themes } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import type { GlobalTopicDetailStore } from '@/page/content/topic/detail/GlobalTopicDetailStore'
import { GlobalTopicHeader } from '@/page/content/topic/detail/GlobalTopicHeader'
import { TopicGroundPicture } from '@/page/content/topic/detail/TopicGroundPicture'
import { lookOn, type TopicGround } from '@/page/content/topic/detail/topicLooks'

interface Props {
  store: GlobalTopicDetailStore
  ground: TopicGround
}

/**
 * `Room` keeps the header clear of the title bar that lies over it. `Prize` has no content of its
 * own: its height of 100 leaves part of the picture uncovered and makes that part a button.
 */
const { Head, Room, Prize, Card } = makeParts(tokens => ({
  Head: view({ backgroundColor: tokens['bg-page'] }),
  Room: view({ height: BAR_HEIGHT + 4 }),
  Prize: touchable({ height: 100 }),
  Card: view(
    {},
    {
      isCard: {
        paddingTop: 16,
        borderTopLeftRadius: 12,
        borderTopRightRadius: 12,
        backgroundColor: tokens['bg-card'],
      },
    },
  ),
}))

/** The top of a topic's page, which begins under its title bar. */
export const TopicHeaderSection = observer(function TopicHeaderSection({ store, ground }: Props) {
  const context = usePageContext()
  // Read here so that the header can be given the page's own theme again wherever it does not need
  // the dark one.
  const pageTheme = useTheme()
  const { $header_data: header, webcid } = store
  const { d_id, head_pic, head_pic_target } = header
  // `activity` gives `white`: the dark theme and no card. `money` gives `money`: the page's theme
  // on a card. `plain` gives `empty`: the page's theme and no card.
  const look = lookOn[ground]
  // The picture has to come first, because later siblings are painted over it. The theme is
  // replaced around the header alone, so `Head` keeps the page's background. With a `webcid` the
  // header gets no `toggleFollow`, just as the menu then has no entry for it.
  return (
    <Head>
      <TopicGroundPicture ground={ground} head_pic={head_pic} />
      <Room />
      {ground === 'money' ? (
        <Prize
          activeOpacity={1}
          accessibilityLabel="活动详情"
          disabled={!head_pic_target}
          onPress={() => openSchemaThrottle(context, head_pic_target)}
        />
      ) : null}
      <ThemeContext value={look === 'white' ? themes.dark : pageTheme}>
        <Card isCard={look === 'money'}>
          <ExposureTracker
            event="topic_detail_page_show"
            exposureKey="header"
            once
            click={false}
            wrap
            extra={{ global_topic_id: d_id }}
          >
            <GlobalTopicHeader data={header} theme={look} toggleFollow={webcid ? undefined : store.toggleFollow} />
          </ExposureTracker>
        </Card>
      </ThemeContext>
    </Head>
  )
})
