/*
 * Draws one item as a chip with its name, lit while `is_active` is true. A press hands back the
 * item, also from a chip that is active already, so the caller decides whether that takes the
 * choice back.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'

interface Props<Item extends { name?: string }> {
  data?: Item
  is_active?: boolean
  onPress: (data: Item) => void
}

const { Chip, OptionContentItemText } = makeParts(tokens => ({
  Chip: touchable(
    {
      alignItems: 'center',
      justifyContent: 'center',
      height: 32,
      paddingHorizontal: 12,
      borderRadius: 4,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { active: { backgroundColor: tokens['tag-selected-bg'] } },
  ),
  OptionContentItemText: text(
    { fontSize: 13, color: tokens['common-primary'] },
    { active: { color: tokens['common-blue'] } },
  ),
}))

/**
 * Without `data` nothing is drawn; an item without a name still gives a chip, with an empty label.
 */
export const OptionContentItemView = <Item extends { name?: string }>({ data, is_active, onPress }: Props<Item>) =>
  data ? (
    <Chip active={is_active} aria-selected={is_active} activeOpacity={1} hitSlop={4} onPress={() => onPress(data)}>
      <OptionContentItemText active={is_active} numberOfLines={1}>
        {data.name ?? ''}
      </OptionContentItemText>
    </Chip>
  ) : null
