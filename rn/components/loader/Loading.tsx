import type { ReactNode } from 'react'
import { LoadingStatusView } from '@/components/loader/LoadingStatusView'

interface Props {
  loading?: boolean
  children?: ReactNode
}

/** For callers who name it: its children, once they are no longer loading. `BlockLoader` is the usual one. */
export const Loading = ({ loading = false, children }: Props) =>
  loading ? <LoadingStatusView status="loading" /> : children

export default Loading
