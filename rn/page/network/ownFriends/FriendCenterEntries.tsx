/*
 * Turns FRIEND_CENTER_ENTRIES into a row of round icons with titles, each leading to another
 * place. What an entry shows, opens and reports comes from the list alone, so a further way needs
 * a change there and none here.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openAllFriendsPage } from '@/core/navigation/openers/openAllFriendsPage'
import { openWebPage } from '@/core/navigation/openSchema'
import { FRIEND_CENTER_ENTRIES } from '@/page/network/ownFriends/friendCenterEntryList'

/**
 * Each Entry has `flex: 1`, so the entries share the width equally, however many the list holds.
 */
const { Row, Entry, Ground, Title } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', paddingTop: 4, paddingBottom: 16, backgroundColor: tokens['bg-card'] }),
  Entry: touchable({ flex: 1, alignItems: 'center', gap: 8 }),
  Ground: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Title: text({ fontSize: 12, lineHeight: 16, color: tokens['common-primary'] }),
}))

/** The ways to what else there is about friends. */
export function FriendCenterEntries() {
  const { tokens } = useTheme()
  // A non-empty `target` opens as a web page under the entry's title. An empty one falls to the
  // other branch: `addrbook` becomes `openAllFriendsPage({ dtype: 'addrbook' })`. There `key` is
  // more than a React key, and renaming it changes which list is asked for.
  return (
    <Row>
      {FRIEND_CENTER_ENTRIES.map(({ key, icon, title, target, event }) => (
        <ExposureTracker key={key} event={event} once>
          <Entry
            activeOpacity={0.6}
            pressThrottle={500}
            onPress={() => void (target ? openWebPage(target, title) : openAllFriendsPage({ dtype: key }))}
          >
            <Ground>
              <IconPicture kind={icon} size={20} color={tokens['common-blue']} />
            </Ground>
            <Title numberOfLines={1}>{title}</Title>
          </Entry>
        </ExposureTracker>
      ))}
    </Row>
  )
}
