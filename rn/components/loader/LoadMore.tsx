import type { ReactNode } from 'react'
import { LoadMoreParts } from '@/components/loader/LoadMoreParts'

const { LoadMoreContent, LoadMoreText } = LoadMoreParts

/** Says after the last row that there are no more. */
export const LoadMore = ({ children = '没有更多了' }: { children?: ReactNode }) => (
  <LoadMoreContent>
    <LoadMoreText numberOfLines={1}>{children}</LoadMoreText>
  </LoadMoreContent>
)
