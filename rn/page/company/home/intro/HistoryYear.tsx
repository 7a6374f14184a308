/*
 * Draws one year of a company's history: the year and a vertical line on the left, the months with
 * their texts on the right. The year is read from the first entry, so all entries passed in should
 * belong to the same year. One flag, handed down to each month, switches between a shortened and a
 * full text.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { HistoryEntry } from '@/page/company/home/intro/companyIntroRequests'

interface Props {
  /** What happened in one year. */
  itemData: readonly HistoryEntry[]
  /** Shortens what would be long. */
  needLimitWord?: boolean
}

/**
 * Line takes the height that Year leaves in the row. The space below the entries is padding inside
 * the row, so the line runs through it and meets the next year without a gap.
 */
const { Row, Time, Year, Line, Entries, Month, Desc } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', gap: 12 }),
  Time: view({ alignItems: 'center', width: 36 }),
  Year: text({
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    color: tokens['common-blue'],
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Line: view({ flex: 1, width: 1, backgroundColor: tokens['common-border'] }),
  Entries: view({ flex: 1, paddingBottom: 12 }),
  Month: text({ fontSize: 14, fontWeight: '500', lineHeight: 20, color: tokens['common-primary'] }),
  Desc: text({ fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }, { followed: { marginBottom: 20 } }),
}))

/** A year of a company. Those below each other make one line of time. */
export const HistoryYear = ({ itemData, needLimitWord = false }: Props) => (
  <Row>
    <Time>
      {itemData[0]?.year ? <Year>{itemData[0].year}</Year> : null}
      <Line />
    </Time>
    <Entries>
      {itemData.map(({ month, desc }) => (
        <HistoryMonth key={`${month} ${desc}`} month={month} desc={desc} needLimitWord={needLimitWord} />
      ))}
    </Entries>
  </Row>
)

/**
 * Shortened, a text gets two lines and no space below; in full it gets 1000 lines, in effect no
 * limit, and a margin of 20.
 */
const HistoryMonth = ({ month, desc, needLimitWord }: HistoryEntry & Pick<Props, 'needLimitWord'>) => (
  <>
    {month ? <Month>{month}月</Month> : null}
    <Desc followed={!needLimitWord} numberOfLines={needLimitWord ? 2 : 1000}>
      {desc}
    </Desc>
  </>
)
