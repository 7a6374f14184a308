/*
 * Draws a list whose rows, loading state and remaining pages are all held by the owner; it keeps
 * no state itself and only calls `fetchData` for more. From `loading` and `remain` it works out
 * what stands in place of missing rows and what follows the last one.
 */
import type { FlatListProps, StyleProp, ViewStyle } from 'react-native'
import { KTFlatList, type KTFlatListProps } from '@/components/list/KTFlatList'
import { LoaderParts } from '@/components/loader/LoaderParts'
import { StatusLoader } from '@/components/loader/StatusLoader'
import { BlockLoader } from '@/components/page/BlockLoader'

interface Props<Item> extends Pick<KTFlatListProps<Item>, 'renderItem' | 'onEndReachedThreshold' | 'listKey'> {
  list?: readonly Item[]
  /** Whether more pages follow. */
  remain?: boolean | number
  /**
   * An empty string counts as `idle`.
   */
  loading?: 'fetching' | 'error' | 'idle' | ''
  fetchData: () => void
  empty_text?: string
  /**
   * When false, the end of the list gets the `StatusLoader` in its idle state in place of the
   * finished text.
   */
  show_finished_text?: boolean
  finished_text?: string
  setKeyExtractor?: FlatListProps<Item>['keyExtractor']
  /** Of the line after the last row, whatever that says. */
  loaderStyle?: StyleProp<ViewStyle>
  listStyle?: StyleProp<ViewStyle>
}

const { Container, FinishedText } = LoaderParts

/** For callers who name it: a list whose owner keeps the pages. `PagedFlatList` is the usual one. */
export function PagedListView<Item>({
  list = [],
  remain,
  loading = 'idle',
  fetchData,
  empty_text,
  show_finished_text = true,
  finished_text = '没有更多了',
  setKeyExtractor,
  loaderStyle,
  listStyle,
  ...props
}: Props<Item>) {
  const isIdle = loading === 'idle' || loading === ''
  // `remain` may be a number, so 0 ends the list as `false` does, and so does leaving it out.
  const isEnd = isIdle && !remain
  // Used only while there are no rows. Idle with more to come still counts as loading: `remain` 1
  // and `idle` give the spinner, `remain` 0 and `idle` the empty text.
  const firstPage = loading === 'error' ? 'error' : isEnd ? 'empty' : 'loading'

  return (
    <KTFlatList
      {...props}
      data={list}
      keyExtractor={setKeyExtractor}
      style={listStyle}
      onEndReached={() => {
        // Keeps the end from asking twice while a page is on its way, and from asking again by
        // itself after an error, which waits for a tap.
        if (remain && isIdle) fetchData()
      }}
      ListEmptyComponent={<BlockLoader status={firstPage} emptyText={empty_text} onErrorClick={fetchData} />}
      ListFooterComponent={
        list.length === 0 ? null : isEnd && show_finished_text ? (
          <Container style={loaderStyle}>
            <FinishedText>{finished_text}</FinishedText>
          </Container>
        ) : (
          <StatusLoader status={loading} clickError={fetchData} style={loaderStyle} />
        )
      }
    />
  )
}
