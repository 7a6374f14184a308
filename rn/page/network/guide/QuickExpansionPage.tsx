/*
 * Lists new people page by page under a heading and a block of permissions, with a button over the
 * list that welcomes them all. usePagedList fetches through findExpansionPeople, and
 * buildNewExploreCardProps turns each person into the props of a card. The scroll offset goes into
 * one animated value, which the title bar reads, so scrolling does not redraw the page.
 */
import { useCallback, useState } from 'react'
import { Animated } from 'react-native'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePagedList } from '@/core/list/usePagedList'
import { usePageContext } from '@/core/page/PageContext'
import { ContactCard } from '@/page/network/card/ContactCard'
import { followContacts } from '@/page/network/followContacts'
import { buildNewExploreCardProps } from '@/page/network/guide/buildNewExploreCardProps'
import { ExpansionAuths } from '@/page/network/guide/ExpansionAuths'
import { findExpansionPeople } from '@/page/network/guide/expNewApi'
import { QuickExpansionTitleBar } from '@/page/network/guide/QuickExpansionTitleBar'
import { WelcomeNewFriendsButton } from '@/page/network/guide/WelcomeNewFriendsButton'
import { type ContactCardData, keyOfContact } from '@/page/record/person/ContactCardData'

/**
 * The top padding of Head is the height of the title bar and 8 more, because the bar is drawn over
 * the list and would cover the heading.
 */
const { Frame, Head, Title, Subtitle } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Head: view({ paddingTop: BAR_HEIGHT + 8, paddingBottom: 16, paddingHorizontal: 16 }),
  Title: text({ fontSize: 24, lineHeight: 34, fontWeight: '600', color: tokens['common-primary'] }),
  Subtitle: text({ marginTop: 4, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/** The last person can be scrolled out from under the button. */
const aboveButton = { paddingBottom: 96 }

/** New people whom the member can get to know at once. */
export default function QuickExpansionPage() {
  const { req } = usePageContext()
  const { isDark, tokens } = useTheme()
  // Kept in state so that list and bar hold the same value through every redraw.
  const [animateScrollY] = useState(() => new Animated.Value(0))
  const people = usePagedList({ fetcher: findExpansionPeople, follow: followContacts })
  // In the light theme this stays undefined on purpose: only then does the default colour of
  // buildNewExploreCardProps apply.
  const unread = isDark ? tokens['tag-gray-bg'] : undefined
  // req and exposure_key come after the spread, so they win over props of the same name.
  const renderPerson = useCallback(
    ({ item, index }: { item: ContactCardData; index: number }) => (
      <ContactCard {...buildNewExploreCardProps(item, index, unread)} req={req} exposure_key={keyOfContact(item)} />
    ),
    [req, unread],
  )
  // The button appears once at least one person is listed; on an empty list and during the first
  // load there is nobody to welcome.
  return (
    <Frame>
      <PagedFlatList
        pages={people}
        keyExtractor={keyOfContact}
        renderItem={renderPerson}
        emptyText="暂时没有新朋友"
        contentContainerStyle={aboveButton}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => animateScrollY.setValue(nativeEvent.contentOffset.y)}
        ListHeaderComponent={
          <>
            <Head>
              <Title>快速拓展好友</Title>
              <Subtitle>他们刚加入不久，打个招呼就认识了</Subtitle>
            </Head>
            <ExpansionAuths />
          </>
        }
      />
      <QuickExpansionTitleBar animateScrollY={animateScrollY} />
      {people.list.length > 0 ? (
        <WelcomeNewFriendsButton event_name="network_exp_new_page" ping_params={{ req }} />
      ) : null}
    </Frame>
  )
}
