import type { ReactNode } from 'react'
import { Marker } from '@/core/exposure/Marker'
import { useInView } from '@/core/exposure/useInView'

interface Props {
  active?: boolean
  onChange: (inView: boolean) => void
  children?: ReactNode
}

/** While active, it tells when what it holds comes into view and when it leaves. */
export function InViewSensor({ active = true, onChange, children }: Props) {
  const view = useInView({ disabled: !active, onShow: () => onChange(true), onHide: () => onChange(false) })
  return <Marker ref={view}>{children}</Marker>
}
