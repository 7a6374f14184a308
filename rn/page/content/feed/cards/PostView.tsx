/*
 * Lays out a post from top to bottom: author, title, text, pictures and then whatever the caller
 * passes as children. Lists and the detail page share it, and numberOfLines tells them apart: with
 * it the text is compacted and cut, and the picture grid gets isHidden. Presses on text and links
 * go straight to the callbacks of the caller.
 */
import type { ReactNode } from 'react'
import { RenderGuard } from '@/components/page/RenderGuard'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { useTheme } from '@/components/theme/useTheme'
import { FeedImageGrid } from '@/page/content/feed/cards/blocks/media/FeedImageGrid'
import { authorOf } from '@/page/content/feed/cards/header/authorOf'
import { ClassicAuthorHeader } from '@/page/content/feed/cards/header/ClassicAuthorHeader'
import { compactText } from '@/page/content/feed/model/compactText'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import type { PostBlock } from '@/page/content/feed/model/PostBlock'

interface Props {
  post: PostBlock
  /** Goes along with its pictures, when they are viewed. */
  feed?: FeedItem
  /** Lists cut the text, the detail page shows all of it. */
  numberOfLines?: number
  /** A press on the text beside its links. */
  onPressText?: () => void
  /** A press on a link of the text, before it opens. */
  onPressLink?: (url: string) => void
  /** The action bar, under the post. */
  children: ReactNode
}

const { Body, Title } = makeParts(tokens => ({
  Body: view({ padding: 16, paddingBottom: 4, gap: 10 }),
  Title: text({ fontSize: 17, lineHeight: 25, fontWeight: '600', color: tokens['common-primary'] }),
}))

/**
 * A numberOfLines of 0 counts like a missing one for compacting and for isHidden, since both test
 * whether it is truthy.
 */
export function PostView({ post, feed, numberOfLines, onPressText, onPressLink, children }: Props) {
  const { tokens } = useTheme()
  // Colours the two tokens that unfold and fold the text. The text itself gets the primary colour
  // below.
  const textColor = tokens['common-link']
  // Author, text and pictures stand in guards of their own, each with a name and the data that its
  // content draws. Title and children stand outside them.
  return (
    <Body>
      <RenderGuard name="post_author" data={post.header}>
        {post.header ? <ClassicAuthorHeader {...authorOf(post.header)} /> : null}
      </RenderGuard>
      {post.title ? <Title>{post.title}</Title> : null}
      <RenderGuard name="post_text" data={post.text}>
        <MarkedText
          text={numberOfLines ? compactText(post.text) : post.text}
          textColor={tokens['common-primary']}
          lineSpace={2}
          numberOfLines={numberOfLines}
          truncationToken={{ text: '...全文', textColor }}
          foldToken={{ text: '全文', textColor }}
          onPress={onPressText}
          onPressUrl={onPressLink}
        />
      </RenderGuard>
      <RenderGuard name="post_images" data={post.imgs}>
        <FeedImageGrid
          images={post.imgs}
          isHidden={Boolean(numberOfLines)}
          feed_data={feed}
          clickPings={post.imgs_click_pings}
        />
      </RenderGuard>
      {children}
    </Body>
  )
}
