/*
 * Passes on the shared NoticeAvatarImage unchanged under a feed name.
 */
import { NoticeAvatarImage } from '@/components/avatar/NoticeAvatarImage'

export const FeedNoticeAvatar = NoticeAvatarImage
