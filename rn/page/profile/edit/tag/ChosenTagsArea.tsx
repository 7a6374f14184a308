/*
 * Shows the counter and a chip for each chosen tag, either in one row that scrolls sideways or
 * wrapped over several lines. It keeps no state: the parent owns both the list and the fold, and
 * taps only call back.
 */
import { ScrollView } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { Removable } from '@/components/touch/Removable'
import type { ChosenTag } from '@/page/person/tag/skillTags'
import { ChosenTagChip } from '@/page/profile/edit/tag/ChosenTagChip'

interface Props {
  checkedTags: readonly ChosenTag[]
  /**
   * Only shown in the counter, as in 3/10; nothing here stops a longer list.
   */
  maxTagLimit: number
  /** All of them are shown, on as many lines as they need. */
  showDetail: boolean
  onToggleDetail: () => void
  onRemoveTag: (name: string) => void
}

const { Unfolded, Counter, Count } = makeParts(tokens => ({
  Unfolded: view({
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    marginBottom: 8,
    paddingTop: 6,
    paddingHorizontal: 12,
  }),
  Counter: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4, height: 30, marginRight: 4 }),
  Count: text({ fontSize: 13, color: tokens['common-secondary'] }),
}))

const line = { gap: 8, paddingVertical: 6, paddingHorizontal: 12 }
/**
 * A ScrollView grows and shrinks by default, so in a column it would take height from the list
 * below; zeros hold it to the height of its chips.
 */
const asHighAsItsLine = { flexGrow: 0, flexShrink: 0 }

/** Above a choice of tags: how many are chosen, and which. */
export function ChosenTagsArea({ checkedTags, maxTagLimit, showDetail, onToggleDetail, onRemoveTag }: Props) {
  const { tokens } = useTheme()
  // Built once for both layouts, so the counter and the chips are the same folded and unfolded.
  const content = (
    <>
      <Counter activeOpacity={1} aria-expanded={showDetail} onPress={onToggleDetail}>
        <Count>{`已选 ${checkedTags.length}/${maxTagLimit}`}</Count>
        <IconPicture kind={showDetail ? 'down' : 'right'} size={10} color={tokens['common-tertiary']} />
      </Counter>
      <Removable items={checkedTags}>
        {checkedTags.map(({ name }) => (
          <ChosenTagChip key={name} name={name} onRemove={onRemoveTag} />
        ))}
      </Removable>
    </>
  )
  // The two layouts have different root elements, so React mounts the content anew on each toggle
  // and the row starts again from its left end.
  if (showDetail) return <Unfolded>{content}</Unfolded>
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={asHighAsItsLine}
      contentContainerStyle={line}
    >
      {content}
    </ScrollView>
  )
}
