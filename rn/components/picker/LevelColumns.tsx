/*
 * Draws two columns, levels on the left and the items of the opened level on the right. The place
 * of the opened level comes from the member's last tap or, before one, from the caller's active
 * pair. Tapping a level just opens it and tells onOpen; tapping an item tells onChoose together
 * with its level. The item mark follows active, so the caller has to hand the new choice back for
 * it to move.
 */
import { useState } from 'react'
import type { Entry, Level } from '@/components/picker/readLevels'
import { TwoLevelListParts } from '@/components/picker/TwoLevelListParts'
import { useStartAt } from '@/components/picker/useStartAt'
import { isSameId } from '@/core/util/isSameId'

export interface ActiveLevels {
  /** Names or values. */
  l1?: unknown
  l2?: unknown
}

interface Props {
  levels: readonly Level[]
  active?: ActiveLevels
  onOpen?: (level: Level) => void
  onChoose: (level: Level, item: Entry) => void
}

const { MainWrapper, LeftList, RightList, OptionItem, OptionText, EmptyItem } = TwoLevelListParts

/**
 * Either match is enough, so a caller can pass whichever of the two it has kept.
 */
const isActive = ({ name, value }: Entry, active: unknown) => isSameId(value, active) || isSameId(name, active)

/** Brings an entry into sight with some others above it. */
const startOf = (place: number) => (place - 4) * 44

export function LevelColumns({ levels, active = {}, onOpen, onChoose }: Props) {
  const [opened, open] = useState<number>()
  // Until a tap sets opened, the active level is looked up. No match gives -1, which becomes 0,
  // the first level. After a tap, a changed active.l1 no longer moves the left column.
  const place =
    opened ??
    Math.max(
      0,
      levels.findIndex(level => isActive(level, active.l1)),
    )
  // Undefined when levels is empty; the right column is then left out.
  const level = levels[place]

  return (
    <MainWrapper>
      <LeftList {...useStartAt(startOf(place))} accessibilityRole="tablist" showsVerticalScrollIndicator={false}>
        {levels.map((each, index) => (
          <OptionItem
            // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat
            key={index}
            accessibilityRole="tab"
            aria-selected={each === level}
            opened={each === level}
            onPress={() => {
              open(index)
              onOpen?.(each)
            }}
          >
            <OptionText numberOfLines={2} opened={each === level}>
              {each.name}
            </OptionText>
          </OptionItem>
        ))}
        <EmptyItem />
      </LeftList>
      {level ? (
        <Items
          key={place}
          items={level.items}
          chosen={isActive(level, active.l1) ? level.items.find(item => isActive(item, active.l2)) : undefined}
          onChoose={item => onChoose(level, item)}
        />
      ) : null}
    </MainWrapper>
  )
}

interface ItemsProps {
  items: readonly Entry[]
  /**
   * Given only while the opened level is the active one, so a like-named item under another level
   * is not marked. It is compared by identity and must be an element of items.
   */
  chosen?: Entry
  onChoose: (item: Entry) => void
}

const Items = ({ items, chosen, onChoose }: ItemsProps) => (
  <RightList {...useStartAt(startOf(chosen ? items.indexOf(chosen) : 0))} accessibilityRole="radiogroup">
    {items.map((item, index) => (
      <OptionItem
        // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat
        key={index}
        accessibilityRole="radio"
        aria-checked={item === chosen}
        onPress={() => onChoose(item)}
      >
        <OptionText numberOfLines={2} chosen={item === chosen}>
          {item.name}
        </OptionText>
      </OptionItem>
    ))}
    <EmptyItem />
  </RightList>
)
