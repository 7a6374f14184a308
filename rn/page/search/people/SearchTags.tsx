/*
 * Draws a sideways scrolling row of chips, one of which can be chosen. The choice lives with the
 * caller: a tap on another chip reports its value, and a tap on the chosen one reports none.
 */
import { ScrollView } from 'react-native'
import { ChoiceChip } from '@/components/choice/ChoiceChip'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'

interface Props {
  /**
   * `value` is both the React key and what is compared with `chosen`, so it has to differ from tag
   * to tag.
   */
  tags: readonly { label: string; value: string }[]
  /** The value of the one that is chosen. */
  chosen?: string | number
  /**
   * Called without a value when the tag is taken back.
   */
  onChange: (value?: string) => void
}

const { Row } = makeParts(tokens => ({ Row: view({ flexDirection: 'row', backgroundColor: tokens['bg-card'] }) }))

/** Words of the server that narrow a search. A second tap takes one back. */
export function SearchTags({ tags, chosen, onChange }: Props) {
  // Only taking back goes through `useDeliberateTap`; choosing reports at once.
  const takeBack = useDeliberateTap(chosen, () => onChange())
  return (
    <Row>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={inRow}
      >
        {tags.map(({ label, value }) => (
          <ChoiceChip
            key={value}
            size="s"
            label={label}
            isChosen={value === chosen}
            onPress={() => (value === chosen ? takeBack() : onChange(value))}
          />
        ))}
      </ScrollView>
    </Row>
  )
}

const inRow = { gap: 8, paddingBottom: 10, paddingHorizontal: 16 }
