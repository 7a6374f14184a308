import { useTheme } from '@/components/theme/useTheme'
import { getResourceUri } from '@/core/share/getResourceUri'
import placeholder from '@/resource/kit/people/placeholder.png'
import placeholderDark from '@/resource/kit/people/placeholderDark.png'

/** The address that stands in for an avatar's, where a person has none. */
export const AvatarPlaceholderImage = getResourceUri({ url: placeholder })

const onDark = getResourceUri({ url: placeholderDark })

/** The same for the theme in force. */
export const useAvatarPlaceholder = () => (useTheme().isDark ? onDark : AvatarPlaceholderImage)
