/*
 * Draws a titled strip of cards that scrolls sideways, one for each given tag in the given order.
 * A card shows the tag's title, which for some kinds adds a word to its text, and opens the people
 * of that tag. The tag page places it below its list.
 */
import { ScrollView } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { usePageContext } from '@/core/page/PageContext'
import { type NetworkTag, openTag, titleOf } from '@/page/network/tag/NetworkTag'

/**
 * A card is 128 wide with a padding of 12, which leaves 104 for the name; a longer one is cut to
 * one line.
 */
const { DiscoverSection, DiscoverSectionTitle, TagList, Item, Name, Way } = makeParts(tokens => ({
  DiscoverSection: view({
    marginTop: scaleSize(24),
    paddingTop: scaleSize(24),
    paddingBottom: scaleSize(32),
    backgroundColor: tokens['bg-card'],
  }),
  DiscoverSectionTitle: text({
    marginLeft: 12,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '600',
    color: tokens['common-primary'],
  }),
  TagList: part(ScrollView, { marginTop: 21 }),
  Item: touchable({
    width: 128,
    marginRight: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Name: text({ fontSize: 14, lineHeight: 20, fontWeight: '500', color: tokens['common-primary'] }),
  Way: text({ marginTop: 4, fontSize: 12, lineHeight: 16, color: tokens['common-blue'] }),
}))

/**
 * The last card brings its own right margin of 8, and 8 + 4 gives the same 12 as on the left.
 */
const sides = { paddingLeft: 12, paddingRight: 4 }

/** Further tags, under the people of one. */
export function DiscoverMoreFriendsSection({
  recommend_tag_list = [],
}: {
  /**
   * Without tags the title would still be drawn above an empty strip, so the caller has to leave
   * the section out.
   */
  recommend_tag_list?: readonly NetworkTag[]
}) {
  // Opening a tag needs the page it is opened from.
  const page = usePageContext()
  return (
    <DiscoverSection>
      <DiscoverSectionTitle>发现更多好友</DiscoverSectionTitle>
      <TagList horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={sides}>
        {recommend_tag_list.map((tag, index) => (
          <Item
            // biome-ignore lint/suspicious/noArrayIndexKey: several of a kind may stand here
            key={`${tag.tag_type}_${index}`}
            accessibilityRole="link"
            activeOpacity={0.8}
            onPress={() => openTag(page, tag, 'network_tag_discover')}
          >
            <Name numberOfLines={1}>{titleOf(tag)}</Name>
            <Way>去认识</Way>
          </Item>
        ))}
      </TagList>
    </DiscoverSection>
  )
}
