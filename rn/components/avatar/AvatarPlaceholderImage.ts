import { useTheme } from '@/components/theme/useTheme'
import pictures from '@/resource/kit/inline.json'

/** The address that stands in for an avatar's, where a person has none. */
export const AvatarPlaceholderImage = pictures.placeholder

/** The same for the theme in force. */
export const useAvatarPlaceholder = () => (useTheme().isDark ? pictures.placeholderDark : AvatarPlaceholderImage)
