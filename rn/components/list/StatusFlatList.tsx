import type { ReactElement } from 'react'
import { KTFlatList, type KTFlatListProps } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'

interface Props<Item> extends KTFlatListProps<Item> {
  status?: 'fetching' | 'error' | 'empty' | 'full' | 'idle'
  onClickError?: () => void
  /** In the place of an empty list. */
  EmptyNode?: ReactElement
  textFull?: string
}

const footerStatus = { fetching: 'loading', error: 'error', empty: 'empty', full: 'empty', idle: 'success' } as const

/** For callers who name it: a list whose end tells the status. `PagedFlatList` is the usual one. */
export function StatusFlatList<Item>({
  status,
  onClickError,
  onEndReached,
  EmptyNode,
  textFull = '- 没有更多了 -',
  ...list
}: Props<Item>) {
  if (status === 'empty' && EmptyNode) return EmptyNode
  return (
    <KTFlatList
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={0.05}
      ListFooterComponent={
        <FooterLoader status={status && footerStatus[status]} onErrorClick={onClickError} footerText={textFull} />
      }
      {...list}
      onEndReached={event => {
        if (status !== 'full' && status !== 'fetching') onEndReached?.(event)
      }}
    />
  )
}
