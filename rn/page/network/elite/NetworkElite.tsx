/*
 * Shows the pages of recommended people under a banner, each card ending in a button that writes
 * to the person or offers a membership. `usePagedList` loads through `fetchRecommendList`, which
 * starts at page 0 and returns the number of the next page with each answer. The same list is
 * handed to `followContacts`, so a message sent from another page changes the cards here without
 * loading again. `fr` comes from the route and travels on to the banner and to the buttons, where
 * it accompanies the offer.
 */
import { useCallback } from 'react'
import { TitleBar } from '@/components/bar/TitleBar'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { PageStateParts } from '@/components/page/PageStateParts'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { usePagedList } from '@/core/list/usePagedList'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { useTapOnce } from '@/core/util/useTapOnce'
import { NetworkAddFriendCard } from '@/page/network/card/NetworkAddFriendCard'
import { EliteCardButton } from '@/page/network/elite/EliteCardButton'
import { EliteHeader } from '@/page/network/elite/EliteHeader'
import { fetchRecommendList } from '@/page/network/elite/fetchRecommendList'
import { followContacts } from '@/page/network/followContacts'
import { handleToEliteRule } from '@/page/network/open/eliteOpeners'
import { RecommendedFaces } from '@/page/network/people/RecommendedFaces'
import { type ContactCardData, keyOfContact } from '@/page/record/person/ContactCardData'

const route = record({ fr: words })

const { Rule, RuleText } = makeParts(tokens => ({
  Rule: touchable({ justifyContent: 'center', height: 44, paddingHorizontal: 16 }),
  RuleText: text({ fontSize: 14, color: tokens['common-secondary'] }),
}))

const { emptyText: EmptyText } = PageStateParts

/**
 * Names this list as the source, both on its cards and on the faces shown when it is empty.
 */
const from = 'elite_network'

/**
 * The hook may stand inside the JSX because it runs unconditionally on each render. It needs a
 * component of its own, since `bar` is built outside of any render.
 */
const RulesLink = () => (
  <Rule accessibilityRole="link" onPress={useTapOnce(handleToEliteRule)}>
    <RuleText>规则</RuleText>
  </Rule>
)

/**
 * `bar` and `nobody` depend on no props or state, so they are made once and stay the same elements
 * across renders.
 */
const bar = <TitleBar title="优选人脉" rightComponent={<RulesLink />} />
const nobody = (
  <>
    <EmptyText>暂未找到优选人脉</EmptyText>
    <RecommendedFaces from={from} />
  </>
)

/** Selected people, whom paying members may write to at once. */
export default function NetworkElite() {
  const { req } = usePageContext()
  const { fr } = useRoute(route)
  const people = usePagedList({ fetcher: fetchRecommendList, follow: followContacts })
  // The callback changes only with `req` and `fr`, which keeps rows from being drawn anew for
  // other renders of the page. The button is passed as a ready element without its person: it
  // finds the card and the index through the card context.
  const renderPerson = useCallback(
    ({ item, index }: { item: ContactCardData; index: number }) => (
      <NetworkAddFriendCard
        card={item}
        cmf_count={item.cmf}
        index={index}
        from={from}
        req={req}
        exposure_key={keyOfContact(item)}
        getOperationView={<EliteCardButton fr={fr} />}
      />
    ),
    [req, fr],
  )
  return (
    <Page CustomTitleBar={bar}>
      <ExposureContainer exposureMode="virtualList">
        <PagedFlatList
          pages={people}
          keyExtractor={keyOfContact}
          renderItem={renderPerson}
          ListHeaderComponent={<EliteHeader fr={fr} />}
          emptyText={nobody}
        />
      </ExposureContainer>
    </Page>
  )
}
