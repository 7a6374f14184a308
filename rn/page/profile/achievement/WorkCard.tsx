/*
 * Draws a work as a picture with a title of one line; a tap opens its `target`. The caller gives
 * the width, and the height follows from it.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { Atlas } from '@/page/person/data/useFetchAtlasList'

/**
 * The picture fills the card at 4 to 3: on the profile a card 140 wide has a picture 105 high.
 */
const { Card, Picture, Title } = makeParts(tokens => ({
  Card: touchable({}),
  Picture: netImage({ width: '100%', aspectRatio: 4 / 3, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Title: text({ marginTop: 6, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

/** One of the member's works. */
export function WorkCard({ work, width }: { work: Atlas; width: number }) {
  const context = usePageContext()
  return (
    <Card activeOpacity={0.8} style={{ width }} onPress={() => openSchemaThrottle(context, work.target)}>
      <Picture source={{ uri: work.img_url }} />
      <Title numberOfLines={1}>{work.title}</Title>
    </Card>
  )
}
