/*
 * Draws a job in two lines: title and salary, then an icon and up to three facts parted by thin
 * bars. Colours come from the fixed palette, not from the theme. When the facts are too wide, the
 * weights in `givesWay` decide which of them shrinks.
 */
import { Fragment } from 'react'
import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'
import PromoteCardStyles from '@/page/ad/slot/PromoteCardStyles'
import type { SlotCardProps } from '@/page/ad/slot/SlotCardProps'
import { SlotGround } from '@/page/ad/slot/SlotGround'

const { PromoteWrapper } = PromoteCardStyles
const { Rows, Head, Title, Salary, Facts, Icon, Bar, Fact } = makeParts(() => ({
  Rows: view({ gap: 6, padding: 12 }),
  Head: view({ flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 12 }),
  Title: text({ flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600', color: color.gray_900 }),
  Salary: text({ fontSize: 12, lineHeight: 17, fontWeight: '600', color: color.blue_500 }),
  Facts: view({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
  Icon: netImage({
    width: 18,
    height: 18,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 4,
    borderColor: color.gray_400,
  }),
  Bar: view({ width: StyleSheet.hairlineWidth, height: 10, backgroundColor: color.gray_500 }),
  Fact: text(
    { fontSize: 12, lineHeight: 18, color: color.gray_700 },
    { givesWay: (flexShrink: number) => ({ flexShrink }) },
  ),
}))

/** What is cut first where the facts are too long for their line. */
const givesWay: Record<string, number> = { location: 1, degree: 0, welfare: 1000 }

/** A job in two lines. */
export default function JobLineResourceCard({ resourceData: { bizData } }: SlotCardProps) {
  // Missing `bizData` is read as an empty object, so the card is still drawn, with empty texts and
  // an icon without a source.
  const { title, salary, icon, location, degree, welfare } = bizData ?? {}
  // The order written here is the order on screen. Empty facts go before the bars are placed, so a
  // job without a degree shows location, one bar and welfare. The names stay with the facts
  // because they serve as keys and look up the weights. Should a location and a welfare text of
  // equal width be 60 points too long together, welfare loses 1000 of 1001 parts, nearly all 60,
  // while a degree keeps its width.
  const facts = Object.entries({ location, degree, welfare }).filter(([, fact]) => fact)
  return (
    <SlotGround>
      <PromoteWrapper>
        <Rows>
          <Head>
            <Title numberOfLines={1}>{title}</Title>
            <Salary>{salary}</Salary>
          </Head>
          <Facts>
            <Icon source={icon ? { uri: icon } : undefined} />
            {facts.map(([name, fact], index) => (
              <Fragment key={name}>
                {index > 0 ? <Bar /> : null}
                <Fact givesWay={givesWay[name]} numberOfLines={1}>
                  {fact}
                </Fact>
              </Fragment>
            ))}
          </Facts>
        </Rows>
      </PromoteWrapper>
    </SlotGround>
  )
}
