import type { ComponentProps, ReactNode } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import type { RecordStatus } from '@/core/list/useRecord'

interface Props<Data> extends Omit<ComponentProps<typeof BlockLoader>, 'status' | 'loaderErrorTitle' | 'onErrorClick'> {
  record: RecordStatus<Data>
  children: (data: Data) => ReactNode
}

/** Draws what `useRecord` has loaded, or what keeps it away. */
export function RecordLoader<Data>({ record, children, ...loader }: Props<Data>) {
  const { data, status, errorMsg, retry } = record
  if (data && status === 'success') return children(data)
  return <BlockLoader {...loader} status={status} loaderErrorTitle={errorMsg} onErrorClick={retry} />
}
