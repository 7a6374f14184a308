/*
 * Draws a horizontally scrolling row of chips, one for each entry of the list and in the order
 * given. It holds no state: a tap hands the whole entry to onPress, and the caller decides what
 * follows from it.
 */
import { ScrollView } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import type { MentionShortcut } from '@/page/content/comment/input/mentionShortcuts'

interface Props {
  list: readonly MentionShortcut[]
  onPress: (person: MentionShortcut) => void
}

const { Person, Name } = makeParts(tokens => ({
  Person: touchable({
    justifyContent: 'center',
    maxWidth: 160,
    height: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Name: text({ fontSize: 13, color: tokens['common-blue'] }),
}))
const row = { gap: 8, paddingTop: 10, paddingHorizontal: 16 }
/**
 * A ScrollView grows into the free space of its parent by default; without this the row could
 * become higher than its chips.
 */
const asHighAsItsContent = { flexGrow: 0 }

/** Whom the member mentioned last, for one tap. */
export const MentionShortcuts = ({ list, onPress }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="always"
    style={asHighAsItsContent}
    contentContainerStyle={row}
  >
    {list.map(person => (
      <Person key={person.id} onPress={() => onPress(person)}>
        <Name numberOfLines={1}>{`@${person.name}`}</Name>
      </Person>
    ))}
  </ScrollView>
)
