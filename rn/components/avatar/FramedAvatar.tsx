import type { ComponentProps } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { useComing } from '@/components/image/ComingPictures'

/** An avatar that may stand within a `CaptureFrame`, which is not taken without it. */
export const FramedAvatar = (props: Omit<ComponentProps<typeof Avatar>, 'onLoadEnd'>) => (
  <Avatar {...props} onLoadEnd={useComing(Boolean(props.uri))} />
)
