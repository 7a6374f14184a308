/*
 * Looks up an item's block by its key and draws whichever of author, words and pictures it holds,
 * inside OlderCardFrame. The frame decides whether there is a press and hands it back to
 * renderContent, which passes it on to the text.
 */
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { OlderCardFrame } from '@/page/content/feed/cards/content/OlderCardFrame'
import { authorOf } from '@/page/content/feed/cards/header/authorOf'
import { ClassicAuthorHeader } from '@/page/content/feed/cards/header/ClassicAuthorHeader'
import { FeedImageGrid } from '@/page/post/blocks/media/FeedImageGrid'
import { CardText } from '@/page/post/blocks/text/CardText'
import { TitleCore } from '@/page/post/blocks/text/TitleCore'
import { cardInset } from '@/page/post/cardInset'
import type { FeedCardProps } from '@/page/post/FeedCard'
import { FeedUnwill } from '@/page/post/FeedUnwill'
import type { PlainBlock } from '@/page/record/feed/contentBlocks'
import { getBlockKey } from '@/page/record/feed/getCardType'

const { Box, Header, Words } = makeParts(() => ({
  Box: view({ gap: 10, padding: cardInset }),
  Header: part(ClassicAuthorHeader, { marginRight: 32 }),
  Words: view({ gap: 8 }, { besideUnwill: { marginRight: 28 } }),
}))

/** The card of every style without a form of its own: whatever its block says, one below the other. */
export function PlainBlockCard({ feedData, position }: FeedCardProps) {
  const key = getBlockKey(feedData)
  // The key is only known at run time, so the cast states a shape that nothing checks. Without a
  // key every field below is undefined and the card draws nothing.
  const block = (key && feedData[key]) as PlainBlock | undefined
  const { header, title, text, imgs, target } = block ?? {}
  // A header counts by its title alone, so a block with nothing but a header icon is left out.
  if (!header?.title && !title?.trim() && !text?.trim() && !imgs?.length) return null

  const renderContent = (onPress?: () => void) => (
    <Box>
      {header?.title ? <Header {...authorOf(header)} /> : null}
      {title || text ? (
        <Words besideUnwill={!header?.title && FeedUnwill.canShowUnwill(feedData)}>
          <TitleCore title={title} displayIcon={false} />
          <CardText text={text} fontSize={15} lineSpace={4} numberOfLines={5} onPress={onPress} />
        </Words>
      ) : null}
      <FeedImageGrid images={imgs} feed_data={feedData} />
    </Box>
  )
  // An undefined target lets the frame fall back to the item's config target.
  return <OlderCardFrame {...{ data: feedData, idx: position, target, renderContent }} />
}
