import { getResourceUri } from '@/core/share/getResourceUri'
import placeholder from '@/resource/kit/people/placeholder.png'

/** The address that stands in for an avatar's, where a person has none. */
export const AvatarPlaceholderImage = getResourceUri({ url: placeholder })
