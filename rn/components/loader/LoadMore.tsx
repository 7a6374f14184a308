import type { ReactNode } from 'react'
import { LoadMoreParts } from '@/components/loader/LoadMoreParts'

const { LoadMoreContent, LoadMoreText } = LoadMoreParts

/** For callers who name it: says after the last row that there are no more. `FooterLoader` is the usual one. */
export const LoadMore = ({ children = '没有更多了' }: { children?: ReactNode }) => (
  <LoadMoreContent>
    <LoadMoreText numberOfLines={1}>{children}</LoadMoreText>
  </LoadMoreContent>
)
