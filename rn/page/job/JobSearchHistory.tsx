/*
 * Lists the member's stored searches as chips: a tap on one searches again, its cross removes it,
 * and the cross in the title removes them all. The list is read from storage on mount and again
 * whenever `jobSearchesChanged` is broadcast. A removal goes through `keep`, which changes the
 * shown list first and then stores the same one. With `folding` on, the measured height of the
 * chips decides whether they are cut to two rows with a button to unfold them.
 */
import { useEffect, useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { FirstShowView } from '@/components/layout/FirstShowView'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { Removable } from '@/components/touch/Removable'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useTapOnce } from '@/core/util/useTapOnce'
import { ping } from '@/page/job/jobPing'
import { getJobSearches, type JobSearch, jobSearchesChanged, setJobSearches } from '@/page/job/jobSearches'

interface Props {
  /** Leaves room for the phone's lower edge. */
  isiphonex?: boolean
  /** Many searches fold to the first rows. */
  folding?: boolean
  /**
   * Gets the whole stored search, not just its words; `kind` is 'history' for a tap on a chip.
   */
  onSearchConditionChange: (search: JobSearch, kind: string) => void
}

/**
 * A chip is 40 - 8 = 32 high with a margin of 8 above it, so one row takes exactly 40 and the fold
 * at 80 cuts between rows. Changing the chip's margin alone would cut through a row.
 */
const rowHeight = 40
const foldedHeight = 2 * rowHeight

const { HistoryWrapper, Title, TitleText, Close, Container, History, HistoryItem, HistoryWord, GetMore } = makeParts(
  tokens => ({
    HistoryWrapper: view({ paddingHorizontal: 16, paddingTop: 12 }, { isiphonex: { paddingBottom: 20 } }),
    Title: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 32 }),
    TitleText: text({ fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
    Close: touchable({}),
    Container: view({ overflow: 'hidden' }, { folded: { maxHeight: foldedHeight } }),
    History: view({ flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 }),
    HistoryItem: touchable({
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      maxWidth: '100%',
      height: rowHeight - 8,
      marginTop: 8,
      paddingHorizontal: 12,
      borderRadius: 16,
      backgroundColor: tokens['tag-gray-bg'],
    }),
    HistoryWord: text({ flexShrink: 1, fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
    GetMore: touchable(
      { alignItems: 'center', paddingVertical: 8 },
      { showAll: { transform: [{ rotate: '180deg' }] } },
    ),
  }),
)

/** What the member has searched for before. */
export function JobSearchHistory({ isiphonex, folding = false, onSearchConditionChange }: Props) {
  const { tokens } = useTheme()
  const [searches, setSearches] = useState<readonly JobSearch[]>([])
  const [height, setHeight] = useState(0)
  const [showAll, setShowAll] = useState(false)

  // The `void` makes this return nothing, since an effect may only return a cleanup function, not
  // a promise.
  const fetchSearchHistory = () => void getJobSearches().then(setSearches)
  useEffect(fetchSearchHistory, [])
  useBroadcast(jobSearchesChanged, fetchSearchHistory)

  // Takes the searches that remain, so an empty list clears the history.
  const keep = (left: readonly JobSearch[]) => {
    setSearches(left)
    setJobSearches(left)
  }
  // Stands below all hooks, for their order must be the same whether or not there are searches.
  if (searches.length === 0) return null
  // The height is that of the inner `History`, not of the `Container` that clips it, so folding
  // does not change the answer. Three rows measure 120 and fold, two measure 80 and do not. Until
  // the first layout the height is 0 and nothing folds.
  const isLong = folding && height > foldedHeight
  const grey = tokens['common-tertiary']
  return (
    <HistoryWrapper isiphonex={isiphonex}>
      <Title>
        <TitleText accessibilityRole="header">搜索历史</TitleText>
        <Close accessibilityLabel="清空搜索历史" hitSlop={10} onPress={() => keep([])}>
          <IconPicture kind="close" size={16} color={grey} />
        </Close>
      </Title>
      <Container folded={isLong && !showAll}>
        <History onLayout={({ nativeEvent: { layout } }) => setHeight(layout.height)}>
          <Removable items={searches}>
            {searches.map((search, index) =>
              search.query ? (
                <SearchChip
                  key={search.query}
                  word={search.query}
                  index={index}
                  onPress={() => onSearchConditionChange(search, 'history')}
                  onRemove={() => keep(searches.filter(each => each !== search))}
                />
              ) : null,
            )}
          </Removable>
        </History>
      </Container>
      {isLong ? (
        <GetMore
          accessibilityLabel={showAll ? '收起' : '展开全部'}
          showAll={showAll}
          onPress={() => setShowAll(!showAll)}
        >
          <IconPicture kind="down" size={12} color={grey} />
        </GetMore>
      ) : null}
    </HistoryWrapper>
  )
}

interface ChipProps {
  word: string
  index: number
  onPress: () => void
  onRemove: () => void
}

/**
 * A component of its own because `useTapOnce` is a hook: called inside the loop over searches, the
 * number of hooks would change with the list.
 */
function SearchChip({ word, index, onPress, onRemove }: ChipProps) {
  const { tokens } = useTheme()
  return (
    <FirstShowView onFirstShow={() => ping('job_search_history_show', { index })} style={chip}>
      <HistoryItem accessibilityRole="none" onPress={useTapOnce(onPress)}>
        <HistoryWord numberOfLines={1}>{word}</HistoryWord>
        <Close accessibilityLabel={`删除${word}`} hitSlop={10} onPress={onRemove}>
          <IconPicture kind="close" size={8} color={tokens['common-tertiary']} />
        </Close>
      </HistoryItem>
    </FirstShowView>
  )
}

/**
 * Keeps a long word within the row, where `HistoryWord` shrinks and is cut to one line.
 */
const chip = { maxWidth: '100%' } as const
