/*
 * Shows a creator's contribution score, the total at the end of the title line and the named
 * scores as rows below. `askScore` fetches and reads both in one answer, so a single record feeds
 * the title line and the rows. The business type is the record's filter and the argument of the
 * request.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { getScoreDetailApi } from '@/page/content/creator/api/scoreApi'
import { CenterBlock } from '@/page/content/creator/center/CenterBlock'
import { contributeScore } from '@/page/content/creator/center/centerRecords'
import { readAnswer } from '@/page/content/creator/readAnswer'

const { Total, Row, Name, Score } = makeParts(tokens => ({
  Total: text({ fontSize: 20, fontWeight: 'bold', lineHeight: 28, color: tokens['common-blue'] }),
  Row: view({ flexDirection: 'row', justifyContent: 'space-between' }),
  Name: text({ flexShrink: 1, fontSize: 14, lineHeight: 26, color: tokens['common-secondary'] }),
  Score: text({ marginLeft: 12, fontSize: 14, lineHeight: 26, color: tokens['common-primary'] }),
}))

/**
 * Takes `data` out of the answer, so the record holds the score and its list directly.
 */
const askScore = async (business_type: number) =>
  (await getScoreDetailApi({ business_type }).then(readAnswer(contributeScore))).data

/** What a creator has done for the community, as a number. */
export function ScoreBlock({ businessType }: { businessType: number }) {
  const score = useRecord({ fetcher: askScore, filter: businessType })
  // The total is built outside the loader's children and therefore also while there is no data
  // yet; `?.` leaves it blank then. In the rows, `score` is that of the row, not the record, and
  // counts as 0 when missing.
  return (
    <CenterBlock title="贡献分" aside={<Total>{score.data?.score}</Total>} record={score}>
      {({ list = [] }) =>
        list.map(({ name, score = 0 }) => (
          <Row key={name}>
            <Name numberOfLines={1}>{name}</Name>
            <Score>{score}</Score>
          </Row>
        ))
      }
    </CenterBlock>
  )
}
