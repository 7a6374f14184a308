import { SocialPostCard } from '@/page/content/feed/cards/post/SocialPostCard'
import { SocialPostCardBasic } from '@/page/content/feed/cards/post/SocialPostCardBasic'
import type { SocialPostProps } from '@/page/content/feed/cards/post/SocialPostCardView'

/** A post among what friends do, in the form that its list asks for. */
export const SocialHostCard = ({ isSocial, ...card }: SocialPostProps) =>
  isSocial ? <SocialPostCard {...card} /> : <SocialPostCardBasic {...card} />
