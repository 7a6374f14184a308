/*
 * Lays out a member's tags as chips that cannot be pressed. Up to three wrap within the width;
 * from the fourth on, all stand in one row that scrolls sideways. A missing or empty list draws
 * nothing.
 */
import { ScrollView } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { type ProfileTag, ProfileTagChip } from '@/page/profile/tag/ProfileTagChip'

const { TagsContainer, TagsStaticWrapper, Item } = makeParts(() => ({
  TagsContainer: view({ paddingVertical: 4 }),
  TagsStaticWrapper: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16 }),
  Item: view({ maxWidth: '100%' }),
}))

/** So many tags wrap; more are scrolled. */
const most = 3

export function ProfileTagRow({ tags, skinName }: { tags?: readonly ProfileTag[]; skinName?: string }) {
  if (!tags?.length) return null
  const items = tags.map((tag, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: tags may repeat
    <Item key={index}>
      <ProfileTagChip tag={tag} skinName={skinName} />
    </Item>
  ))
  return (
    <TagsContainer>
      {tags.length > most ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          contentContainerStyle={ends}
        >
          {items}
        </ScrollView>
      ) : (
        <TagsStaticWrapper>{items}</TagsStaticWrapper>
      )}
    </TagsContainer>
  )
}

/**
 * The same gap and side room as in the wrapping row. Set on the scrolled content, the padding
 * moves along with the chips instead of narrowing the visible strip.
 */
const ends = { gap: 8, paddingHorizontal: 16 }
