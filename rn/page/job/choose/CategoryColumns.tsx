/*
 * Shows a tree of categories in which one of the third level is chosen. The tabs on the left set
 * `place`, and the groups on the right are built from the branch at that place; tiled, the tabs
 * are left out and the groups of all branches follow one another. `current` gives the first open
 * tab, the group to scroll to and the marked chip. A tap on a chip only calls `onChoose`, so the
 * mark moves when the caller hands in a new `current`.
 */
import { useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { TwoLevelListParts } from '@/components/picker/TwoLevelListParts'
import type { Branch } from '@/core/member/Branch'

interface Props {
  categories: readonly Branch[]
  /** The way to the category that the position has. */
  current?: readonly Branch[]
  /** Those of the third level stand there all at once, without the first level to choose from. */
  isTiled?: boolean
  /** Gets the names of the two levels above it, too. */
  onChoose: (category: Branch, levels: readonly string[]) => void
}

const { MainWrapper, LeftList, RightList, OptionItem, OptionText, EmptyItem } = TwoLevelListParts
const { Group, GroupName, Chips, Chip, ChipName } = makeParts(tokens => ({
  Group: view({ paddingTop: 16, paddingHorizontal: 14 }),
  GroupName: text({ marginBottom: 10, fontSize: 13, color: tokens['common-secondary'] }),
  Chips: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
  Chip: touchable(
    {
      maxWidth: '100%',
      minHeight: 36,
      justifyContent: 'center',
      paddingHorizontal: 12,
      paddingVertical: 6,
      borderRadius: 6,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { chosen: { backgroundColor: tokens['common-blue-bg'] } },
  ),
  ChipName: text(
    { fontSize: 14, lineHeight: 20, color: tokens['common-primary'] },
    { chosen: { fontWeight: '500', color: tokens['common-blue'] } },
  ),
}))

/** Three levels at once: the first on the left, and of the one that is open the second with the third below it. */
export function CategoryColumns({ categories, current: [first, second, chosen] = [], isTiled, onChoose }: Props) {
  // Read from `current` on the first render only; a later `current` moves the mark but not the
  // tab. Without a match `findIndex` gives -1, which `Math.max` turns into 0, the first tab.
  const [place, open] = useState(() =>
    Math.max(
      0,
      categories.findIndex(({ code }) => code === first?.code),
    ),
  )
  // The list on the right is keyed by `place`, so another tab mounts a new list, which starts at
  // its top and sets this ref anew.
  const right = useRef<ScrollView>(null)
  // A slice stays an array: place 2 gives the third branch alone, and place 0 of no categories
  // gives an empty array, where an index would give undefined.
  const shown = isTiled ? categories : categories.slice(place, place + 1)
  // Flattening loses the parent, so each group carries its name as `above` for `onChoose`. A
  // branch without `sub` adds no groups.
  const groups = shown.flatMap(({ name, sub = [] }) => sub.map(group => ({ ...group, above: name })))
  return (
    <MainWrapper>
      {isTiled ? null : (
        <LeftList accessibilityRole="tablist" showsVerticalScrollIndicator={false}>
          {categories.map(({ code, name }, at) => (
            <OptionItem
              key={code}
              accessibilityRole="tab"
              aria-selected={at === place}
              opened={at === place}
              onPress={() => open(at)}
            >
              <OptionText numberOfLines={2} opened={at === place}>
                {name}
              </OptionText>
            </OptionItem>
          ))}
          <EmptyItem />
        </LeftList>
      )}
      <RightList key={place} ref={right}>
        {groups.map(group => (
          <Group
            key={group.code}
            onLayout={({ nativeEvent }) => {
              // Where the group stands is known only once it is laid out. This runs again whenever
              // that group's layout changes, and then scrolls back to it.
              if (group.code === second?.code) right.current?.scrollTo({ y: nativeEvent.layout.y, animated: false })
            }}
          >
            <GroupName>{group.name}</GroupName>
            <Chips>
              {group.sub?.map(category => (
                <Chip
                  key={category.code}
                  chosen={category.code === chosen?.code}
                  aria-selected={category.code === chosen?.code}
                  activeOpacity={0.6}
                  onPress={() => onChoose(category, [group.above, group.name])}
                >
                  <ChipName chosen={category.code === chosen?.code}>{category.name}</ChipName>
                </Chip>
              ))}
            </Chips>
          </Group>
        ))}
        <EmptyItem />
      </RightList>
    </MainWrapper>
  )
}
