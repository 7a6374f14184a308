import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { useTheme } from '@/components/theme/useTheme'

/** At the end of what leads on, or opens. */
export function EntryIcon({ kind = 'entry' }: { kind?: IconKind }) {
  const { tokens, isDark } = useTheme()
  return <IconPicture kind={kind} size={12} color={isDark ? tokens['common-disabled'] : '#D8D9E3'} />
}
