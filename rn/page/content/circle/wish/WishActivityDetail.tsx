/*
 * Explains the wishing campaign on one page: its period, its prizes, its rules and a way to the
 * wishes. Period and state come only from the route, so the page asks no server and shows what its
 * opener knew. The table of prizes is worked out once from prizes when the module loads.
 */
import { KTScrollView } from '@/components/list/KTScrollView'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { goBack } from '@/core/navigation/goBack'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text as words } from '@/core/record/values'
import { OtherWishesEntry } from '@/page/content/circle/wish/OtherWishesEntry'
import { formatDateFromTimestamp, prizes } from '@/page/content/circle/wish/rankRules'

/**
 * WishCardListItem sends is_active as 1 or 0, and flag reads it. The times travel as text and are
 * formatted only on the page.
 */
const route = record({ fr: words, start_time: words, end_time: words, is_active: flag })

const { Card, Title, Line, Row, Place, Bonus } = makeParts(tokens => ({
  Card: view({
    marginTop: 12,
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Title: text({ marginBottom: 8, fontSize: 17, fontWeight: '600', color: tokens['common-primary'] }),
  Line: text({ fontSize: 14, lineHeight: 24, color: tokens['common-secondary'] }),
  Row: view({ flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 8 }),
  Place: text({ fontSize: 15, color: tokens['common-primary'] }),
  Bonus: text({ fontSize: 15, fontWeight: '600', color: tokens['common-red'] }),
}))

/**
 * Numbered by position when drawn, so a rule can be moved freely. Each text is also its React key
 * and must be unique. The amounts are written out here and do not follow rankRules, so a change
 * there needs one here too.
 */
const rules = [
  '在实习圈发布一个愿望，就参加了活动。',
  '每点一次祝福，愿望得到 1 个祝福值；连续点得越久，得到的越多。',
  '每人每天对同一个愿望最多贡献 100 个祝福值。',
  '活动结束时，按祝福值从高到低排出前 25 名。',
]

/** The first place of each prize follows the last one of the prize before. */
const places = prizes.map(({ last, bonus }, index) => {
  // Before the first prize there is no other, so it starts at 0 + 1 = 1. If one prize ended at
  // place 3 and the next at 10, the latter would start at 4. This needs prizes sorted by last,
  // ascending.
  const first = (prizes[index - 1]?.last ?? 0) + 1
  // A prize for a single place shows one number instead of a range from a place to itself.
  return { place: first === last ? `第 ${last} 名` : `第 ${first}～${last} 名`, bonus }
})

/** What the campaign of the wishes is about. */
export default function WishActivityDetail() {
  const { react_id } = usePageContext()
  const { fr, start_time, end_time, is_active } = useRoute(route)
  // Empty dates are dropped before joining, so one known date stands without a dash and none at
  // all hides the line.
  const period = [start_time, end_time].map(formatDateFromTimestamp).filter(Boolean).join(' - ')
  const openWishes = () => {
    // Whoever came from the list goes back to it instead of stacking a second list on top. Any
    // other origin opens the list of the interns' circle.
    if (fr === 'wish_card_list') goBack(react_id)
    else openSchemaThrottle(react_id, screenRoute('WishCardListPage', { isComboCircle: 1 }))
  }
  return (
    <Page pageTitle="许愿活动">
      <KTScrollView>
        <Card>
          <Title>活动时间</Title>
          {period ? <Line>{period}</Line> : null}
          <Line>{is_active ? '活动正在进行' : '活动已经结束'}</Line>
        </Card>
        <Card>
          <Title>活动奖品</Title>
          {places.map(({ place, bonus }) => (
            <Row key={place}>
              <Place>{place}</Place>
              <Bonus>{bonus}</Bonus>
            </Row>
          ))}
        </Card>
        <Card>
          <Title>活动规则</Title>
          {rules.map((rule, index) => (
            <Line key={rule}>{`${index + 1}. ${rule}`}</Line>
          ))}
        </Card>
        <OtherWishesEntry onPress={openWishes} />
      </KTScrollView>
    </Page>
  )
}
