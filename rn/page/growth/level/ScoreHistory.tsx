import { Dimensions } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { usePagedList } from '@/core/list/usePagedList'
import { fetchRecordList, type ScoreChange } from '@/page/growth/level/levelApi'
import { recordTime } from '@/page/growth/recordTime'

interface Props {
  visible: boolean
  onClose: () => void
}

const { Row, Words, Title, Time, Score } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingHorizontal: 16 }),
  Words: view({ flex: 1 }),
  Title: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Time: text({ marginTop: 2, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Score: text(
    { fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] },
    { earned: { color: tokens['common-green'] } },
  ),
}))

const high = { height: 0.7 * Dimensions.get('window').height }
const keyOf = ({ id, title, crtime }: ScoreChange) => [id, title, crtime].join()
const renderRow = ({ item: { title = '等级分变动', crtime, score = 0 } }: { item: ScoreChange }) => (
  <Row>
    <Words>
      <Title>{title}</Title>
      <Time>{recordTime(crtime)}</Time>
    </Words>
    <Score earned={score > 0}>{score > 0 ? `+${score}` : String(score)}</Score>
  </Row>
)

/** A sheet with what has changed the member's score. */
export const ScoreHistory = ({ visible, onClose }: Props) => (
  <PopupModal visible={visible} title="等级分明细" footer={null} style={high} onClose={onClose}>
    <Changes />
  </PopupModal>
)

function Changes() {
  const changes = usePagedList({ fetcher: fetchRecordList })
  return <PagedFlatList pages={changes} keyExtractor={keyOf} renderItem={renderRow} emptyText="还没有等级分变动" />
}
