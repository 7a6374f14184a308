import { ScrollView } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { FilterRowParts } from '@/components/picker/FilterRowParts'
import { useTheme } from '@/components/theme/useTheme'

interface Tab {
  value: string
  /** What it asks for, or what is chosen there. */
  name: string
  active: boolean
}

interface Props<Item extends Tab> {
  tabs: readonly Item[]
  onPress: (tab: Item, place: number) => void
}

const { FilterButton, FilterText } = FilterRowParts

/** Filters over a list, each of which opens something to choose from. It takes the room that its row has left. */
export function FilterTabRow<Item extends Tab>({ tabs, onPress }: Props<Item>) {
  const { tokens } = useTheme()
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={inRow}
    >
      {tabs.map((tab, place) => (
        <FilterButton key={tab.value} style={close} onPress={() => onPress(tab, place)}>
          <FilterText active={tab.active} numberOfLines={1} style={short}>
            {tab.name}
          </FilterText>
          <IconPicture kind="down" size={12} color={tokens[tab.active ? 'common-blue' : 'common-tertiary']} />
        </FilterButton>
      ))}
    </ScrollView>
  )
}

const inRow = { alignItems: 'center', height: 44, paddingLeft: 16, paddingRight: 8 } as const
const close = { gap: 2 }
const short = { maxWidth: 120 }
