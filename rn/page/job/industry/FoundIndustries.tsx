/*
 * Draws the result of an industry search as a list in which the searched word is marked red within
 * the names. The search itself is done by the caller: rows follow the order of `found`, and a tap
 * hands the entry back through `onChoose`. The keyword serves for the marking alone.
 */
import { useCallback } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import type { IndustryBranch } from '@/page/job/mappingPfs'

interface Props {
  found: readonly IndustryBranch[]
  keyword: string
  onChoose: (industry: IndustryBranch) => void
}

const { Row, Name, Match } = makeParts(tokens => ({
  Row: touchable({
    justifyContent: 'center',
    height: 48,
    marginHorizontal: 16,
    borderBottomWidth: 0.5,
    borderColor: tokens['common-border'],
  }),
  Name: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Match: text({ color: tokens['common-red'] }),
}))

/**
 * A part comes with the codes of both levels, as in "01_0101", and a whole industry with its own,
 * as in "01", so the two differ as keys.
 */
const keyOf = ({ code }: IndustryBranch) => String(code)
const nothing = <BlockLoader status="empty" emptyText="没有找到相关行业" />

/** Industries by their names. */
export function FoundIndustries({ found, keyword, onChoose }: Props) {
  const renderIndustry = useCallback(
    ({ item }: ListRenderItemInfo<IndustryBranch>) => (
      <Row activeOpacity={0.6} onPress={() => onChoose(item)}>
        <Name numberOfLines={1}>{marked(item.name, keyword)}</Name>
      </Row>
    ),
    [keyword, onChoose],
  )
  return (
    <KTFlatList
      data={found}
      keyExtractor={keyOf}
      keyboardShouldPersistTaps="handled"
      renderItem={renderIndustry}
      ListEmptyComponent={nothing}
    />
  )
}

/** Marks the keyword where it first stands as it was typed, or a name that is nothing else. */
function marked(name = '', keyword: string) {
  if (name.toLowerCase() === keyword.toLowerCase()) return <Match>{name}</Match>
  // The search ignores case but this split does not: "it" finds "IT/互联网" and leaves it unmarked,
  // while "IT" gives "" and "/互联网" around the mark. Joining the others with the keyword puts its
  // later occurrences back.
  const [before, ...others] = name.split(keyword)
  return others.length > 0 ? [before, <Match key={keyword}>{keyword}</Match>, others.join(keyword)] : name
}
