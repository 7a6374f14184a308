/*
 * Shows topics in a carousel, three to a page, under a title with a link to the full list. The
 * carousel fills a box whose height is worked out from the number of topics, so that height, the
 * paging and the dots all have to follow `rowsOfPage`. Taps on a topic are handled by
 * `TopicInspirationItem`; only the link to all topics is logged and opened here.
 */
import { chunk } from 'es-toolkit'
import { Fragment } from 'react'
import { Carousel } from '@/components/carousel/Carousel'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import type { InspiringTopic } from '@/page/content/creator/widget/InspiringTopic'
import { LinkLabel } from '@/page/content/creator/widget/LinkLabel'
import { inspirationEvent, TopicInspirationItem } from '@/page/content/creator/widget/TopicInspirationItem'

interface Props {
  data: readonly InspiringTopic[]
}

const { Card, TitleRow, Title, Pages, Dot, ActiveDot } = makeParts((tokens, isDark) => ({
  Card: view({ paddingTop: 12, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  TitleRow: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 4,
    paddingHorizontal: 12,
  }),
  Title: text({ fontSize: 16, fontWeight: 'bold', lineHeight: 22, color: tokens['common-primary'] }),
  Pages: view({}, { height: (height: number) => ({ height }) }),
  Dot: view({
    width: 5,
    height: 5,
    marginHorizontal: 3,
    borderRadius: 2.5,
    backgroundColor: isDark ? tokens['common-border'] : '#eeeff8',
  }),
  ActiveDot: view({
    width: 5,
    height: 5,
    marginHorizontal: 3,
    borderRadius: 2.5,
    backgroundColor: isDark ? tokens['common-disabled'] : '#d1d3de',
  }),
}))

/**
 * Used for the height, the split into pages and the choice to show dots; these must agree, or rows
 * would be cut off or leave a gap.
 */
const rowsOfPage = 3
const aboveEnd = { bottom: 20 }
const whole = { height: '100%' } as const

/**
 * 55 is the fixed height of a row in `TopicInspirationItem`, and both must change together. More
 * than one page adds 25 for the dots: 2 topics give 110, 3 give 165, and 5 give 3 × 55 + 25 = 190.
 * No topics give 0.
 */
const carouselHeight = (count: number) => 55 * Math.min(count, rowsOfPage) + (count > rowsOfPage ? 25 : 0)

/** Topics to write about. */
export function TopicInspirationCard({ data }: Props) {
  const { react_id } = usePageContext()
  // Logs under the same event name as the single topics; `area` tells the two kinds of click
  // apart.
  const openAll = () => {
    logV2(react_id, inspirationEvent, { action: 'click', area: 'all_topic' })
    openSchemaThrottle(react_id, screenRoute('GossipTopicsSquare', { fr: 'creator_homepage' }))
  }
  // Seven topics make pages of 3, 3 and 1. Each page takes its key from its first topic, so the
  // ids in `data` have to be distinct.
  return (
    <Card>
      <TitleRow>
        <Title>创作灵感</Title>
        <LinkLabel onPress={openAll}>查看全部</LinkLabel>
      </TitleRow>
      <Pages height={carouselHeight(data.length)}>
        <Carousel
          loop={false}
          bounces={false}
          showsPagination={data.length > rowsOfPage}
          dot={<Dot />}
          activeDot={<ActiveDot />}
          paginationStyle={aboveEnd}
          style={whole}
        >
          {chunk([...data], rowsOfPage).map(topics => (
            <Fragment key={topics[0]?.id}>
              {topics.map(topic => (
                <TopicInspirationItem key={topic.id} item={topic} />
              ))}
            </Fragment>
          ))}
        </Carousel>
      </Pages>
    </Card>
  )
}
