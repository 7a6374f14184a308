import type { ArticleFeed } from '@/page/content/article/ArticleFeed'

/** Whoever liked it has read it, also where the views are not counted. */
export const articleReads = ({ views = 0, dviews = 0, likes, feeds }: Partial<ArticleFeed>) =>
  Math.max(views + dviews, (likes?.n ?? 0) + (feeds?.likes ?? 0))
