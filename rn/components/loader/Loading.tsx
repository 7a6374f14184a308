import type { ReactNode } from 'react'
import { LoadingStatusView } from '@/components/loader/LoadingStatusView'

interface Props {
  loading?: boolean
  children?: ReactNode
}

export const Loading = ({ loading = false, children }: Props) =>
  loading ? <LoadingStatusView status="loading" /> : children
