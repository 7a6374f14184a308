import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { RecordStatus } from '@/core/list/useRecord'

interface Props<Data> extends Omit<ComponentProps<typeof BlockLoader>, 'status' | 'loaderErrorTitle' | 'onErrorClick'> {
  record: RecordStatus<Data>
  /** For a block above others: drawn unseen while the record loads, so that nothing moves when that comes. */
  placeOf?: Data
  children: (data: Data) => ReactNode
}

const { Unseen } = makeParts(() => ({ Unseen: view({ opacity: 0, pointerEvents: 'none' }) }))

/** Draws what `useRecord` has loaded, or what keeps it away. */
export function RecordLoader<Data>({ record, placeOf, children, ...loader }: Props<Data>) {
  const { data, status, errorMsg, retry } = record
  if (data && status === 'success') return children(data)
  const block = { ...loader, status, loaderErrorTitle: errorMsg, onErrorClick: retry }
  if (!placeOf || status !== 'loading') return <BlockLoader {...block} />
  return (
    <>
      <Unseen aria-hidden importantForAccessibility="no-hide-descendants">
        {children(placeOf)}
      </Unseen>
      <BlockLoader {...block} wrapperStyle={StyleSheet.absoluteFill} />
    </>
  )
}
