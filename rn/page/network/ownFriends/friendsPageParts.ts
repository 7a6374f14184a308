import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import type { FriendEntry } from '@/page/network/ownFriends/friendSearch'

/** The page of the member's own friends. A list of few friends, `is_less_friend`, ends where they end. */
export const friendsPageParts = makeParts(tokens => ({
  Container: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Section: view({ paddingHorizontal: 16, paddingVertical: 12, backgroundColor: tokens['bg-card'] }),
  HeaderView: view(
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: 44,
      marginTop: 8,
      paddingHorizontal: 16,
      borderTopLeftRadius: 12,
      borderTopRightRadius: 12,
      backgroundColor: tokens['bg-card'],
    },
    { is_less_friend: { borderTopLeftRadius: 0, borderTopRightRadius: 0 } },
  ),
  HeaderTitle: text({ fontSize: 16, fontWeight: '600', color: tokens['common-primary'] }),
  HeaderRight: view({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  RankText: text({ fontSize: 12, color: tokens['common-secondary'] }),
  RankIcon: image({ width: 10, height: 10, tintColor: tokens['common-secondary'] }),
  FriendsList: {
    ...part(
      PagedFlatList<FriendEntry>,
      { paddingBottom: 80 },
      { is_less_friend: { paddingBottom: 0, marginBottom: 12 } },
    ),
    // The room belongs to what is scrolled.
    useProps: ({ style, ...list }) => ({ ...list, contentContainerStyle: style }),
  },
}))
