/*
 * Renders the things to be scored under a theme: the button to add one, the cards, and below them
 * whichever loader, link or note fits the state of the list. The object store holds the list, its
 * two statuses and its error text; the page store holds the ids of circle and theme. As an
 * observer the component renders again when what it reads from them changes.
 */
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { trackEvent } from '@/core/tracking/trackEvent'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { AddObjectButton } from '@/page/content/anonymous/scoring/AddObjectButton'
import { ScoringObjectCard } from '@/page/content/anonymous/scoring/ScoringObjectCard'
import { keyOf, type ScoringObjectListStore } from '@/page/content/anonymous/scoring/ScoringObjectListStore'
import type { ScoringPageStore } from '@/page/content/anonymous/scoring/ScoringPageStore'
import { useAddObject } from '@/page/content/anonymous/scoring/useAddObject'

interface Props {
  /** Of the theme. */
  detailStore: GossipDetailStore
  /**
   * Its loaderStatus speaks for the list as a whole, its loadMoreStatus for the further objects
   * asked for below the cards.
   */
  objectStore: ScoringObjectListStore
  pageStore: ScoringPageStore
}

/**
 * The first and last variants round the outer corners of the cards, so that they read as one
 * block. A single object is both and is rounded on all four corners.
 */
const { Section, Item, More, MoreText, Note } = makeParts((tokens, isDark) => ({
  Section: view({ gap: 12, paddingHorizontal: 16, paddingBottom: 16 }),
  Item: view(
    { paddingHorizontal: 12, backgroundColor: isDark ? tokens['bg-page'] : '#F4F5FA' },
    {
      first: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
      last: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
    },
  ),
  More: touchable({ alignItems: 'center', justifyContent: 'center', height: 40 }),
  MoreText: text({ fontSize: 13, color: tokens['common-link'] }),
  Note: text({ fontSize: 12, textAlign: 'center', color: tokens['common-tertiary'] }),
}))

const page_name = 'rate_object_list'

/** What stands under a theme to be scored, and the way to add to it. */
export const RateObjectList = observer(function RateObjectList({ detailStore, objectStore, pageStore }: Props) {
  const addObject = useAddObject()
  const { gossipData: subject } = detailStore
  // The same subjectId goes to the reload, the exposure event and each card, so all of them speak
  // of one theme.
  const { webcid, subjectId } = pageStore
  // Taken off the store, loadMore is later called without it, so it has to work without its
  // receiver.
  const { list, loaderStatus, loadMoreStatus, loaderErrorMsg, publishType, withInvisibleObjects, loadMore } =
    objectStore
  // Retries a list that failed, from its start. Where only further objects failed, the footer
  // retries with loadMore.
  const reload = () => objectStore.initList(subjectId)

  // The large loading block needs an empty list, so cards that are already there stay without it
  // during a reload. The link to more needs both statuses at success: with three cards,
  // loaderStatus success and loadMoreStatus fetching, the cards and the small footer loader show,
  // but no link.
  return (
    <Section>
      <AddObjectButton
        hasObjects={list.length > 0}
        addScoreObject={() => addObject(subject, { webcid, publishType, page_name, fr: 'scoring_subject_detail' })}
      />
      {list.length > 0 ? (
        <View>
          {list.map((object, index) => (
            <ExposureTracker
              key={keyOf(object)}
              exposureKey={keyOf(object)}
              exposure={false}
              click={false}
              onShow={() =>
                trackEvent('rate_object_list_content_show', {
                  gid: object.id,
                  rate_theme_gid: subjectId,
                  circle_type: 5,
                  circle_id: webcid,
                })
              }
            >
              <Item first={index === 0} last={index === list.length - 1}>
                <ScoringObjectCard object={object} subjectId={subjectId} webcid={webcid} />
              </Item>
            </ExposureTracker>
          ))}
        </View>
      ) : null}
      {list.length === 0 && loaderStatus === 'fetching' ? <BlockLoader status="loading" /> : null}
      {loaderStatus === 'error' ? (
        <BlockLoader status="error" loaderErrorTitle={loaderErrorMsg} onErrorClick={reload} />
      ) : null}
      {loaderStatus === 'success' && loadMoreStatus === 'success' ? (
        <More onPress={loadMore}>
          <MoreText>查看更多评分对象</MoreText>
        </More>
      ) : null}
      {loaderStatus === 'success' && loadMoreStatus === 'fetching' ? <FooterLoader status="loading" /> : null}
      {loadMoreStatus === 'error' ? (
        <FooterLoader status="error" errorText={`${loaderErrorMsg}，点击重试`} onErrorClick={loadMore} />
      ) : null}
      {withInvisibleObjects ? <Note>部分评分对象仅在职员工可见</Note> : null}
    </Section>
  )
})
