/*
 * Shows entries as cards in a row that scrolls sideways; a press opens the entry's url through
 * openSchemaThrottle with the page's context.
 */
import { ScrollView } from 'react-native'
import { AvatarStack } from '@/components/avatar/AvatarStack'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { ExploreEntry } from '@/page/network/tab/blocks/useNetworkExploreTab'

/**
 * The width is fixed, so long titles and descriptions are cut to one line and do not stretch the
 * card.
 */
const { Entry, Title, Words } = makeParts(tokens => ({
  Entry: touchable({
    width: 124,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Title: text({ marginTop: 10, fontSize: 14, fontWeight: '500', color: tokens['common-primary'] }),
  Words: text({ marginTop: 2, fontSize: 12, color: tokens['common-secondary'] }),
}))
/**
 * Given to the content and not to the frame, so the side padding scrolls along with the cards.
 * Four entries take 4 × 124 + 3 × 8 + 2 × 12 = 544.
 */
const row = { gap: 8, paddingTop: 12, paddingHorizontal: 12 }

/** Kinds of people to discover, side by side. */
export function ExploreEntryList({ data }: { data: readonly ExploreEntry[] }) {
  const page = usePageContext()
  // Otherwise an empty row would still take up its 12 of top padding.
  if (data.length === 0) return null
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={row}>
      {data.map(({ title, desc, avatars, url }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two entries may say the same
        <Entry key={place} accessibilityRole="link" activeOpacity={0.8} onPress={() => openSchemaThrottle(page, url)}>
          <AvatarStack avatars={avatars} defaultAvatar="" />
          <Title numberOfLines={1}>{title}</Title>
          <Words numberOfLines={1}>{desc}</Words>
        </Entry>
      ))}
    </ScrollView>
  )
}
