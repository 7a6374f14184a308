/*
 * Shows a list of two levels in which one entry at a time is open, with what belongs to it below.
 * Which entry is open is kept here; which name is chosen belongs to the caller, who gets each tap
 * through `onSelectThirdLevel` and hands `chosen` back.
 */
import { Fragment, useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  /**
   * Names are keys and also tell which entry is open, so they must differ: two alike would open
   * together. Null gives no rows.
   */
  secondLevel?: readonly string[] | null
  /** What belongs to an entry of the second level. */
  getThirdLevel: (name: string) => readonly string[] | null | undefined
  /** A name of the third level. */
  chosen?: string
  /**
   * Called for a tap on the chosen name as well; there is no way here to take a choice back.
   */
  onSelectThirdLevel: (name: string) => void
}

const { Row, Name, Line, Item, ItemName } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingHorizontal: 16 }),
  Name: text({ flex: 1, fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Line: view({ height: 0.5, marginHorizontal: 16, backgroundColor: tokens['common-border'] }),
  Item: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingVertical: 8,
    paddingLeft: 36,
    paddingRight: 16,
  }),
  ItemName: text(
    { flex: 1, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] },
    { chosen: { color: tokens['common-blue'] } },
  ),
}))

/** Callers hand on what the server gave: it may be no list. */
const listed = (names?: readonly string[] | null) => (Array.isArray(names) ? (names as readonly string[]) : [])

/** Fields of work, each of which opens what belongs to it, for a single choice. */
export function CategoryLevelList({ secondLevel, getThirdLevel, chosen, onSelectThirdLevel }: Props) {
  const { tokens } = useTheme()
  // The name of the open entry, or undefined when all are closed. Being a single name, it closes
  // the former entry when another opens. It starts closed even if `chosen` lies inside an entry.
  const [opened, open] = useState<string>()
  return listed(secondLevel).map(name => {
    const isOpen = name === opened
    // Asked for the open entry alone, and again at each render, so `getThirdLevel` should be a
    // quick lookup without side effects. An entry with nothing below it still opens: its arrow
    // turns and no items follow.
    const items = isOpen ? listed(getThirdLevel(name)) : []
    return (
      <Fragment key={name}>
        <Row aria-expanded={isOpen} onPress={() => open(isOpen ? undefined : name)}>
          <IconPicture kind={isOpen ? 'down' : 'right'} size={12} color={tokens['common-tertiary']} />
          <Name>{name}</Name>
        </Row>
        <Line />
        {items.map(item => (
          <Item
            key={item}
            accessibilityRole="radio"
            aria-checked={item === chosen}
            onPress={() => onSelectThirdLevel(item)}
          >
            <ItemName numberOfLines={10} chosen={item === chosen}>
              {item}
            </ItemName>
            {item === chosen ? <IconPicture kind="tick" size={16} color={tokens['common-blue']} /> : null}
          </Item>
        ))}
      </Fragment>
    )
  })
}
