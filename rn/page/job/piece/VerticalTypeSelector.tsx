/*
 * Draws a narrow column of pills, one per type, and hands the code of a tapped pill to `onChange`.
 * The choice is held by the caller: a tap changes no look here until a new `selected` comes back
 * as a prop.
 */
import { memo, useCallback } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface Type {
  code: string
  name: string
}

interface Props {
  types: readonly Type[]
  /** A code. */
  selected?: string
  onChange: (code: string) => void
}

/**
 * A radius of 14 is half the height of 28, which makes the ends of a pill full half circles.
 */
const { Column, Pill, Name } = makeParts((tokens, isDark) => ({
  Column: view({ flexGrow: 0, flexShrink: 0, width: 60 }),
  Pill: touchable(
    { alignItems: 'center', justifyContent: 'center', height: 28, marginBottom: 12, borderRadius: 14 },
    { chosen: { backgroundColor: isDark ? tokens['tag-selected-bg'] : 'rgba(0, 82, 255, 0.08)' } },
  ),
  Name: text(
    { fontSize: 13, fontWeight: '500', color: tokens['common-primary'] },
    { chosen: { color: tokens['common-blue'] } },
  ),
}))

/**
 * Codes serve as list keys, so two types must not share one.
 */
const keyOf = ({ code }: Type) => code

/** A column of kinds beside their content. */
export const VerticalTypeSelector = memo(function VerticalTypeSelector({ types, selected, onChange }: Props) {
  // `selected` has to be a dependency, or the pills would go on comparing with the former code.
  const renderType = useCallback(
    ({ item: { code, name } }: ListRenderItemInfo<Type>) => (
      <Pill
        accessibilityRole="tab"
        aria-selected={code === selected}
        activeOpacity={1}
        chosen={code === selected}
        onPress={() => onChange(code)}
      >
        <Name numberOfLines={1} chosen={code === selected}>
          {name}
        </Name>
      </Pill>
    ),
    [selected, onChange],
  )
  return (
    <Column accessibilityRole="tablist">
      <KTFlatList
        data={types}
        keyExtractor={keyOf}
        renderItem={renderType}
        extraData={selected}
        initialNumToRender={1000}
        showsVerticalScrollIndicator={false}
      />
    </Column>
  )
})
