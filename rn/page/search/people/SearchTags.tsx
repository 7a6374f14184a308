import { ScrollView } from 'react-native'
import { ChoiceChip } from '@/components/choice/ChoiceChip'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

interface Props {
  tags: readonly { label: string; value: string }[]
  /** The value of the one that is chosen. */
  chosen?: string | number
  onChange: (value?: string) => void
}

const { Row } = makeParts(tokens => ({ Row: view({ flexDirection: 'row', backgroundColor: tokens['bg-card'] }) }))

/** Words of the server that narrow a search. A second tap takes one back. */
export const SearchTags = ({ tags, chosen, onChange }: Props) => (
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
          onPress={() => onChange(value === chosen ? undefined : value)}
        />
      ))}
    </ScrollView>
  </Row>
)

const inRow = { gap: 8, paddingBottom: 10, paddingHorizontal: 16 }
