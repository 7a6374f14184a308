/*
 * Lists impressions under a heading, one row for each tag, with the giver's picture beside the
 * words. It draws what it is handed, in that order, and fetches nothing.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import type { ImpressionTag } from '@/page/person/data/useFetchImpressionTags'

/**
 * The line height of Words equals the height of Face, so the first line stays level with the
 * picture when the text wraps.
 */
const { Block, Title, Row, Face, Words } = makeParts(tokens => ({
  Block: view({ gap: 8 }),
  Title: text({ fontSize: 14, lineHeight: 20, fontWeight: '600', color: tokens['common-primary'] }),
  Row: view({ flexDirection: 'row' }),
  Face: part(Avatar, { width: 20, height: 20, marginRight: 4 }),
  Words: text({ flex: 1, fontSize: 12, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/** What friends think of the member, in a few words each. */
export function FriendImpressionsBlock({ data = [] }: { data?: readonly ImpressionTag[] }) {
  // Otherwise the heading would stand alone.
  if (data.length === 0) return null
  return (
    <Block>
      <Title>朋友觉得我</Title>
      {data.map(({ id, text, src_user }) => (
        <Row key={id}>
          <Face uri={src_user?.avatar} shape="round" border accessibilityLabel={src_user?.name} />
          <Words numberOfLines={2}>{text}</Words>
        </Row>
      ))}
    </Block>
  )
}
