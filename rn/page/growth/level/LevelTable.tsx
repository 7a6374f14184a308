/*
 * Lists the levels from 0 to the highest of a kind of membership in a dialog with a single button,
 * each with its score. The same kind goes to getMaxLevel and scoresOf, so that rows and scores
 * belong together; a highest level of 7 makes eight rows. The names serve as keys and must differ
 * from level to level.
 */
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { getFullName, getMaxLevel } from '@/page/growth/level/levels'
import { scoresOf } from '@/page/growth/level/levelWords'

interface Props {
  visible: boolean
  /** Of the membership. */
  kind?: number
  onClose: () => void
}

const { Row, Name, Scores } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 6 }),
  Name: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Scores: text({ fontSize: 15, lineHeight: 21, color: tokens['common-secondary'] }),
}))

/** Says which score each level takes. */
export const LevelTable = ({ visible, kind, onClose }: Props) => (
  <ConfirmDialog visible={visible} title="等级说明" singleBtn onRequestClose={onClose}>
    {Array.from({ length: getMaxLevel(kind) + 1 }, (_, level) => getFullName(level)).map((name, level) => (
      <Row key={name}>
        <Name>{name}</Name>
        <Scores>{scoresOf(level, kind)}</Scores>
      </Row>
    ))}
  </ConfirmDialog>
)
