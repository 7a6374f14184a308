/*
 * Shows the changes of the score page by page in a popup that takes 70% of the window's height.
 */
import { Dimensions } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { PopupModal } from '@/components/overlay/PopupModal'
import { usePagedList } from '@/core/list/usePagedList'
import { AmountRow } from '@/page/growth/AmountRow'
import { fetchRecordList, type ScoreChange } from '@/page/growth/level/levelApi'

interface Props {
  visible: boolean
  onClose: () => void
}

const high = { height: 0.7 * Dimensions.get('window').height }
/**
 * Joins three fields because any of them may be missing from a reply; id 7 without a title gives
 * "7,,2024" for the time "2024".
 */
const keyOf = ({ id, title, crtime }: ScoreChange) => [id, title, crtime].join()
const renderRow = ({ item: { title = '等级分变动', crtime, score } }: { item: ScoreChange }) => (
  <AmountRow title={title} crtime={crtime} amount={score} />
)

/** A sheet with what has changed the member's score. */
export const ScoreHistory = ({ visible, onClose }: Props) => (
  <PopupModal visible={visible} title="等级分明细" footer={null} style={high} onClose={onClose}>
    <Changes />
  </PopupModal>
)

/**
 * The list's hook sits in this child so that it runs only while the popup has its content mounted.
 */
function Changes() {
  const changes = usePagedList({ fetcher: fetchRecordList })
  return <PagedFlatList pages={changes} keyExtractor={keyOf} renderItem={renderRow} emptyText="还没有等级分变动" />
}
