import { useState } from 'react'
import { useTheme } from '@/components/theme/useTheme'

/** For the icons of a bar: they stand on a pale ground until the first one is here. */
export function useIconGround() {
  const { tokens } = useTheme()
  const [isEmpty, setEmpty] = useState(true)
  return { ground: isEmpty ? tokens['tag-gray-bg'] : undefined, onLoad: () => setEmpty(false) }
}
