import { EmptyDataView } from '@/components/empty/EmptyDataView'
import { FooterLoader } from '@/components/loader/FooterLoader'

interface Props {
  /** The `loaderStatus` of `usePagedList`; "fetching" is the older word for "loading". */
  status?: '' | 'loading' | 'fetching' | 'error' | 'empty' | 'full'
  emptyText?: string
  /** An empty one: the list just ends. */
  finishedText?: string
  clickError?: () => void
}

const emptyPlace = { height: 'auto', paddingHorizontal: 32, paddingVertical: 48 } as const

/** For callers who name it: the end of a paged list that they lay out. Of an empty list it is all there is to see. */
export function ListStatusFooter({ status, emptyText, finishedText = '没有更多了', clickError }: Props) {
  if (status === 'empty') return <EmptyDataView text={emptyText} wrapper_style={emptyPlace} />
  if (status === 'full') return finishedText ? <FooterLoader status="empty" footerText={finishedText} /> : null
  if (status === 'loading' || status === 'fetching') return <FooterLoader status="loading" />
  return status === 'error' ? <FooterLoader status="error" onErrorClick={clickError} /> : null
}
