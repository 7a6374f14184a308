/*
 * Draws a row of touchable tiles, one for each kept visitor kind, with its count, its increase
 * when that is above zero, and a button label. The row component owns the shared state: the labels
 * picked for this mount and the types opened so far. A tap either leads to the membership node, or
 * reports the type through a callback and then opens the list page. The report makes the row pass
 * that kind down again with its increase field set to zero.
 */
import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { pickActionCopies } from '@/page/profile/visit/actionCopies'
import { useOpenNode } from '@/page/profile/visit/useOpenNode'
import { formatIncreaseCount, formatVisitorCount } from '@/page/profile/visit/visitorCounts'
import {
  asCardIndex,
  getItemCount,
  getItemNewCount,
  isVisitorType,
  type VisitKind,
} from '@/page/profile/visit/visitorKinds'
import { ThreeStatCardStyles as styles } from '@/styles/profile/ThreeStatCardStyles'

const { Row, Kind, Title, CountLine, Count, New, NewText, Pill, PillText } = makeParts((tokens, isDark) => {
  const ink = { color: tokens['common-primary'] }
  const grounds = [styles.leftItem, styles.centerItem, styles.rightItem]
  return {
    Row: view({ ...styles.content, paddingHorizontal: 16, paddingVertical: 12 }),
    Kind: touchable(styles.statItem, {
      // In light mode the place picks the ground: 0 left, 1 centre, 2 right; a place beyond these
      // would add no style. In dark mode one ground serves them all.
      place: (place: number) => (isDark ? { backgroundColor: tokens['tag-gray-bg'] } : { ...grounds[place] }),
    }),
    Title: text({ ...styles.statLabel, ...ink, marginBottom: 4 }),
    CountLine: view(styles.statNumberRow),
    Count: text({ ...styles.statNumber, ...ink }),
    New: view(styles.statIncreaseWrap),
    NewText: text({ ...styles.statIncreaseText, ...(isDark && { color: tokens['common-red'] }) }),
    Pill: view({ ...styles.actionButton, backgroundColor: tokens['bg-card'] }),
    PillText: text({ ...styles.actionButtonText, ...ink }),
  }
})

interface RowProps {
  kind: VisitKind
  place: number
  button_text?: string
  /** The viewer may see who they are. */
  hasAccess: boolean
  onOpen: (type: string) => void
}

/** The visitors of one kind: how many, how many of them are new, and the way to their list. */
function VisitKindRow({ kind, place, button_text, hasAccess, onOpen }: RowProps) {
  const openNode = useOpenNode()
  const { type, title = '' } = kind
  const new_count = getItemNewCount(kind)
  const open = () => {
    // Without access the tap ends here, before onOpen, so the increase stays on a tile whose list
    // was not opened.
    if (!hasAccess) return openNode('uh_memlist', { fr: `visit_history_${type}` })
    onOpen(type)
    openNodePage(
      'member/visit_history_repeatedly_look_me',
      { visit_type: type, title },
      { title, flag: false, data: '' },
    )
  }
  return (
    <Kind place={place} pressThrottle={500} onPress={open}>
      <Title numberOfLines={1}>{title}</Title>
      <CountLine>
        <Count>{formatVisitorCount(getItemCount(kind))}</Count>
        {new_count > 0 ? (
          <New>
            <NewText>{`+${formatIncreaseCount(new_count)}人`}</NewText>
          </New>
        ) : null}
      </CountLine>
      <Pill>
        <PillText>{button_text || '看看是谁'}</PillText>
      </Pill>
    </Kind>
  )
}

/** Up to three kinds side by side. What was opened is new no longer. */
export function VisitKinds({ kinds = [], hasAccess }: { kinds?: readonly VisitKind[]; hasAccess: boolean }) {
  // The function is passed, not called, so React runs it on the first render and the labels stay
  // put when an opened tile makes the row draw again.
  const [copies] = useState(pickActionCopies)
  const [opened, setOpened] = useState<readonly string[]>([])
  // The place here counts in the list as it came; the map below counts again from 0. If the first
  // kind is dropped, a kept second one gets place 0, and with it the left ground and copies[0].
  const shown = kinds.filter(({ type }, place) => isVisitorType(type) && asCardIndex(place) !== undefined)
  if (shown.length === 0) return null
  return (
    <Row>
      {shown.map((kind, place) => (
        <VisitKindRow
          key={kind.type}
          kind={opened.includes(kind.type) ? { ...kind, [`${kind.type}_new_count`]: 0 } : kind}
          place={place}
          button_text={copies[place]}
          hasAccess={hasAccess}
          onOpen={type => setOpened([...opened, type])}
        />
      ))}
    </Row>
  )
}
