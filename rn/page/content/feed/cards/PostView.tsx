import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { PostAuthor } from '@/page/content/feed/cards/PostAuthor'
import { PostImages } from '@/page/content/feed/cards/PostImages'
import { compactText } from '@/page/content/feed/model/compactText'
import type { PostBlock } from '@/page/content/feed/model/FeedItem'

interface Props {
  post: PostBlock
  /** Lists cut the text, the detail page shows all of it. */
  numberOfLines?: number
  onPressAuthor: () => void
  /** The action bar, under the post. */
  children: ReactNode
}

const { Body, Title, Words } = makeParts(tokens => ({
  Body: view({ padding: 16, paddingBottom: 4, gap: 10 }),
  Title: text({ fontSize: 17, lineHeight: 25, fontWeight: '600', color: tokens['common-primary'] }),
  Words: text({ fontSize: 16, lineHeight: 25, color: tokens['common-primary'] }),
}))

export function PostView({ post, numberOfLines, onPressAuthor, children }: Props) {
  const text = numberOfLines ? compactText(post.text) : post.text?.trim()
  return (
    <Body>
      <PostAuthor header={post.header} onPress={onPressAuthor} />
      {post.title ? <Title>{post.title}</Title> : null}
      {text ? <Words numberOfLines={numberOfLines}>{text}</Words> : null}
      <PostImages images={post.imgs ?? []} />
      {children}
    </Body>
  )
}
