/*
 * Looks up the types of positions for a keyword and lists them, each with the keyword highlighted
 * in its name and the levels above it in a smaller line. `scene` and `keyword` are the filter of
 * the request, `RecordLoader` passes what was found on to the list, and a tap hands the whole
 * found item to `onChoose`.
 */
import { useCallback } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { BlockLoader } from '@/components/page/BlockLoader'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { KeywordHighlightText } from '@/components/text/KeywordHighlightText'
import { useTheme } from '@/components/theme/useTheme'
import { useRecord } from '@/core/list/useRecord'
import { type FoundPositionType, findPositionTypes, type Scene } from '@/page/job/choose/positionTypes'

interface Props {
  scene?: Scene
  keyword: string
  onChoose: (found: FoundPositionType) => void
}

const { Row, Levels } = makeParts(tokens => ({
  Row: touchable({
    gap: 4,
    paddingVertical: 12,
    marginHorizontal: 16,
    borderBottomWidth: 0.5,
    borderColor: tokens['common-border'],
  }),
  Levels: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/**
 * Typed wider than its contents, so that `includes` accepts any scene or none, while `satisfies`
 * still checks the names.
 */
const namedScenes: readonly (string | undefined)[] = ['SetHuntting', 'PublishJob'] satisfies Scene[]

/**
 * Of the levels A, B, C, D, "SetHuntting" shows A-B-C, "PublishJob" A-B, and any other scene or
 * none A>B. Missing levels give an empty line.
 */
const levelLine = ({ upper_level_class = [] }: FoundPositionType, scene?: Scene) =>
  upper_level_class.slice(0, scene === 'SetHuntting' ? 3 : 2).join(namedScenes.includes(scene) ? '-' : '>')

/**
 * The same name may stand under different parents, so the levels belong to the key: X under A and
 * B gives "X,A,B".
 */
const keyOf = ({ level3_class, upper_level_class }: FoundPositionType) => [level3_class, upper_level_class].join()

/** The types of positions that a keyword finds. */
export function FoundPositionTypes({ scene, keyword, onChoose }: Props) {
  const { tokens } = useTheme()
  const types = useRecord({ fetcher: findPositionTypes, filter: { scene, keyword } })
  // Stays the same function until a dependency changes; a caller that passes a new `onChoose` on
  // every render undoes that.
  const renderType = useCallback(
    ({ item }: ListRenderItemInfo<FoundPositionType>) => (
      <Row activeOpacity={0.6} onPress={() => onChoose(item)}>
        <KeywordHighlightText
          text={item.level3_class}
          keywords={keyword}
          normalColor={tokens['common-primary']}
          highlightColor="#FF001F"
          numberOfLines={1}
          style={nameStyle}
        />
        <Levels numberOfLines={1}>{levelLine(item, scene)}</Levels>
      </Row>
    ),
    [scene, keyword, onChoose, tokens],
  )
  return (
    <RecordLoader record={types}>
      {found => (
        <KTFlatList
          data={found}
          keyExtractor={keyOf}
          keyboardShouldPersistTaps="handled"
          renderItem={renderType}
          ListEmptyComponent={<BlockLoader status="empty" emptyText="没有找到相关职位" />}
        />
      )}
    </RecordLoader>
  )
}

/**
 * May stand below the component, since it is read only when a row renders.
 */
const nameStyle = { fontSize: 15, lineHeight: 21 }
