/*
 * Shows a title and a wrapping row of tags, each of which opens its own target. A tap sends the
 * tag's click pings first and then navigates. Without tags the card draws nothing at all, even if
 * it has a title.
 */
import type { Ref } from 'react'
import type { StyleProp, View, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { CardTagParts } from '@/page/content/feed/cards/pieces/CardTagParts'
import type { SmallTag } from '@/page/record/feed/PostBlock'

interface Props {
  /** Of the card's view, to be measured. */
  ref?: Ref<View>
  title?: string
  tags?: SmallTag[]
  style?: StyleProp<ViewStyle>
}

const { TagContainer, TagContent, TagIcon, TagText } = CardTagParts

/**
 * Tag takes over the pill shape of the shared container and adds only the background, which the
 * shared part leaves open.
 */
const { Card, Title, Tags, Tag } = makeParts(tokens => ({
  Card: view({ gap: 12, padding: 16, backgroundColor: tokens['bg-card'] }),
  Title: text({ fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: tokens['common-primary'] }),
  Tags: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
  Tag: part(TagContainer, { backgroundColor: tokens['tag-gray-bg'] }),
}))

/** What a member is known for, each word a way to who else is. */
export function ProfileTagFeedCard({ ref, title, tags = [], style }: Props) {
  const context = usePageContext()
  // One handler serves the whole row and gets the tag as its argument. A hook for each tag inside
  // the map would break React's rules as soon as the number of tags changed.
  const open = useTapOnce(({ target, click_pings }: SmallTag) => {
    logSchema(context, click_pings)
    openSchemaThrottle(context, target)
  })
  // Stands below the hooks, which must run on every render. In this case ref has no view to
  // measure.
  if (tags.length === 0) return null

  return (
    <Card ref={ref} style={style}>
      {title ? <Title numberOfLines={1}>{title}</Title> : null}
      <Tags>
        {tags.map((tag, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two tags may read the same
          <Tag key={index} onPress={() => open(tag)}>
            <TagContent>
              {tag.icon ? <TagIcon source={{ uri: tag.icon }} /> : null}
              <TagText numberOfLines={1}>{tag.text}</TagText>
            </TagContent>
          </Tag>
        ))}
      </Tags>
    </Card>
  )
}
