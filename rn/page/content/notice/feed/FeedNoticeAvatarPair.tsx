import type { ComponentProps } from 'react'
import { useAvatarPlaceholder } from '@/components/avatar/AvatarPlaceholderImage'
import { NoticeAvatarBox } from '@/components/avatar/NoticeAvatarBox'

type Props = ComponentProps<typeof NoticeAvatarBox>

/** Who a notice comes from. Without a picture somebody still stands there. */
export function FeedNoticeAvatarPair({ images, ...props }: Props) {
  const placeholder = useAvatarPlaceholder()
  const shown = images?.length ? images.map(image => image || placeholder) : [placeholder]
  return <NoticeAvatarBox key={shown.join()} images={shown} {...props} />
}
