import type { ReactNode } from 'react'
import { useIsGooglePlay } from '@/page/member/useIsGooglePlay'

/** For what that shop may not sell. Until it is known where the app is from, nothing shows. */
export function HideOnGooglePlay({ children }: { children?: ReactNode }) {
  const { is_google_play, init } = useIsGooglePlay()
  return init && !is_google_play ? children : null
}
