import { type Ref, useImperativeHandle, useState } from 'react'

export interface OverlayHandle {
  show: () => void
  hide: () => void
}

/** Whether an overlay is open: as its caller's `visible` says or, without that, as its handle was told last. */
export function useOpen(ref?: Ref<OverlayHandle>, visible?: boolean) {
  const [isOpen, setOpen] = useState(false)
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), hide: () => setOpen(false) }), [])
  return [visible ?? isOpen, setOpen] as const
}
