/*
 * Lists the recruiter's positions in a modal, headed by an entry for all of them, and reports the
 * one that is tapped. The paged list calls fetchPage with a cursor and the workbench version;
 * fetchPage also pings the rows it got. A tap closes the panel first and then passes the choice
 * on, with the entry for all turned into undefined.
 */
import { useCallback } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { usePagedList } from '@/core/list/usePagedList'
import { ping } from '@/core/tracking/ping'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { RecruiterPosition } from '@/page/recruit/position/recruiterPositions'
import { getProjectListData } from '@/page/recruit/resume/positionLists'

interface Props {
  visible: boolean
  /** None: applicants of all positions. */
  selectPosition?: RecruiterPosition
  /** Whether the recruiter has a team workbench. */
  isV4?: boolean
  /**
   * Called only for a position other than the current one; undefined means all positions.
   */
  onChoose: (position?: RecruiterPosition) => void
  onClose: () => void
}

const { Box, Row, Name, Count, New } = makeParts(tokens => ({
  Box: view({ height: 420 }),
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingHorizontal: 20 }),
  Name: text(
    { flex: 1, fontSize: 16, lineHeight: 22, color: tokens['common-primary'] },
    { chosen: { fontWeight: '600', color: tokens['common-blue'] } },
  ),
  Count: text({ fontSize: 13, color: tokens['common-secondary'] }),
  New: view({ width: 6, height: 6, borderRadius: 3, backgroundColor: tokens['common-red'] }),
}))

const size = 20
const keyOf = ({ id }: RecruiterPosition) => String(id)
/**
 * choose compares with this very object, so the list has to hold it and not a copy. It also stands
 * in as the selected position when none is given, which marks its row as chosen.
 */
const all: RecruiterPosition = { id: -1, name: '全部职位' }

/**
 * The cursor is a page number from 0. On the first page the pings include an entry with jid 0 for
 * the row of all positions.
 */
async function fetchPage(cursor: number, isV4: boolean) {
  const { list, total } = await getProjectListData(isV4, { page: cursor, size })
  for (const { jid, badge } of cursor === 0 ? [{ jid: 0, badge: 0 }, ...list] : list) {
    ping('job_index_recruiter.switch_job.job_card.show', { jid, badge: badge === 1 ? '-1' : 0 })
  }
  // On a team workbench 45 positions in pages of 20 leave 25 after cursor 0, 5 after cursor 1 and
  // -15 after cursor 2. Otherwise the positions come all at once and nothing remains. The added
  // row is not part of total.
  const remain = isV4 ? total - (cursor + 1) * size : 0
  // The row for all goes in front of the first page only; on later pages its key -1 would occur
  // twice.
  return [{ list: cursor === 0 ? [all, ...list] : list, remain }, cursor + 1] as const
}

/** Which position's applicants are shown. */
export const SwitchJobPanel = ({ visible, onClose, ...choice }: Props) => (
  <PopupModal visible={visible} title="选择职位" footer={null} onClose={onClose}>
    <Positions {...choice} onClose={onClose} />
  </PopupModal>
)

/** Asked for anew whenever the panel opens. */
function Positions({ selectPosition = all, isV4 = true, onChoose, onClose }: Omit<Props, 'visible'>) {
  const positions = usePagedList({ fetcher: fetchPage, filter: isV4 })
  // As an effect event it reaches the latest onClose and onChoose, so renderPosition need not
  // change with them.
  const choose = useEffectEvent((position: RecruiterPosition, isChosen: boolean) => {
    onClose()
    // Tapping the chosen row just closes the panel, because a choice empties the résumé list and
    // loads it again.
    if (!isChosen) onChoose(position === all ? undefined : position)
  })
  const chosenId = selectPosition.id
  const renderPosition = useCallback(
    ({ item }: ListRenderItemInfo<RecruiterPosition>) => {
      // Rows are fetched anew while the selected position may come from an earlier opening, so the
      // ids are compared and not the objects.
      const isChosen = isSameId(item.id, chosenId)
      return (
        <Row accessibilityRole="button" aria-selected={isChosen} onPress={() => choose(item, isChosen)}>
          <Name numberOfLines={2} chosen={isChosen}>
            {item.name}
          </Name>
          {item.apply_cnt ? <Count>{item.apply_cnt}人待处理</Count> : null}
          {item.badge === 1 ? <New /> : null}
        </Row>
      )
    },
    [chosenId],
  )
  return (
    <Box>
      <PagedFlatList pages={{ ...positions, refresh: undefined }} keyExtractor={keyOf} renderItem={renderPosition} />
    </Box>
  )
}
