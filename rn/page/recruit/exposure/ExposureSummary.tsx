import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { ExposureCard } from '@/page/recruit/exposure/ExposureCard'

interface Props {
  /** Of the cards. Not known before the server has told it. */
  balance?: number
  /** Of the positions that can stand at the top. */
  positions?: number
}

const { Row, Entry, Count, Word } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row' }),
  Entry: view({ flex: 1, alignItems: 'center', gap: 4 }),
  Count: text({ fontSize: 20, fontWeight: '600', lineHeight: 28, color: tokens['common-primary'] }),
  Word: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** What the recruiter has left, and how many positions it could be used for. */
export function ExposureSummary({ balance, positions }: Props) {
  const entries = [
    { word: '超级曝光卡', count: balance },
    { word: '可置顶职位', count: positions },
  ]
  return (
    <ExposureCard>
      <Row>
        {entries.map(({ word, count = '-' }) => (
          <Entry key={word}>
            <Count>{count}</Count>
            <Word>{word}</Word>
          </Entry>
        ))}
      </Row>
    </ExposureCard>
  )
}
