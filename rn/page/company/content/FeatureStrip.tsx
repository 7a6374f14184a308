/*
 * Draws a row of cards that scrolls sideways: a company's marked rating, if it has one to show,
 * and its activities. getFeaturePartData supplies the entries in their final order, and the type
 * of an entry decides both how its card looks and where a tap leads. When a shown rating is
 * deleted elsewhere, the whole row is fetched again.
 */
import { useEffect } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, scrollView, text, touchable, view } from '@/components/parts/Part'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { Settling } from '@/components/touch/Settling'
import { hearAll } from '@/core/events/broadcastOf'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { type FeatureEntry, getFeaturePartData } from '@/page/company/content/getFeaturePartData'
import type { CompanyPing } from '@/page/company/data/CompanyPing'
import { feedDeleted } from '@/page/post/actions/feedBroadcasts'
import { gossipDeleted } from '@/page/post/actions/gossipBroadcasts'
import { clickCard } from '@/page/post/actions/openFeed'

interface FeatureStripProps {
  webcid?: string
  /** Of the company as an account. */
  cid?: number | string
  /** Its marked rating is shown too. */
  isShowRatingTab: boolean
  ping: CompanyPing
}

const { Strip, Card, Picture, Caption, Quote, Who, Name } = makeParts((tokens, isDark) => ({
  Strip: scrollView({ marginBottom: 12 }),
  Card: touchable({
    width: 208,
    height: 104,
    borderRadius: 8,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : tokens['bg-page'],
    overflow: 'hidden',
  }),
  Picture: netImage({ position: 'absolute', inset: 0 }),
  Caption: text({
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingVertical: 6,
    paddingHorizontal: 10,
    fontSize: 13,
    lineHeight: 18,
    color: '#FFFFFF',
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  }),
  Quote: text({ flex: 1, marginHorizontal: 12, fontSize: 13, lineHeight: 19, color: tokens['common-primary'] }),
  Who: view({ flexDirection: 'row', alignItems: 'center', gap: 6, margin: 12, marginBottom: 6 }),
  Name: text({ flex: 1, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/**
 * Sent with the request for picked content, so that the row gets activities and no other part of
 * it.
 */
const content_type = 'activity'

/** The marked rating of a company, and its activities. */
export function FeatureStrip({ webcid, cid, isShowRatingTab, ping }: FeatureStripProps) {
  const page = usePageContext()
  const filter = { webcid, cid, content_type, isShowRatingTab }
  // Until there is data the entries are an empty list, so loading and failure both leave the strip
  // out instead of showing a state of their own.
  const { data: entries = [], retry } = useRecord({ fetcher: getFeaturePartData, filter })
  // A post and an anonymous rating are told apart by type as well as by id: deleting gossip 5 does
  // not reload a row that shows feed 5. Activities have no id, hence the check for the field
  // before it is read.
  const onDeleted = useEffectEvent((type: FeatureEntry['type'], id: unknown) => {
    if (entries.some(entry => entry.type === type && 'id' in entry && isSameId(entry.id, id))) retry()
  })
  // Subscribes once, on mount. The empty dependency list relies on useEffectEvent, through which
  // onDeleted sees the entries of the latest render and not the empty ones of the first.
  useEffect(
    () =>
      hearAll(
        feedDeleted.hear(({ fid }) => onDeleted('feed', fid)),
        gossipDeleted.hear(({ id }) => onDeleted('gossip', id)),
      ),
    [],
  )

  // The click is recorded before the page is left. An activity opens its own link, a post opens as
  // a card, and an anonymous rating has its own detail page, which takes egid besides the id.
  const open = (entry: FeatureEntry) => {
    ping('company_index.feature.card.click', { type: entry.type })
    if (entry.type === 'activity') openSchemaThrottle(page, entry.link)
    else if (entry.type === 'feed') clickCard({ context: page, feed: entry, frm: 'company_index_feature' })
    else openSchemaThrottle(page, screenRoute('GossipDetailPage', { gid: entry.id, egid: entry.egid }))
  }
  // Stands below the hooks, because React needs the same hooks in the same order on every render.
  if (entries.length === 0) return null
  return (
    <Settling>
      <Strip horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={inRow}>
        {entries.map((entry, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they come anew as a whole
          <Card key={index} activeOpacity={0.8} pressThrottle={500} onPress={() => open(entry)}>
            <Entry entry={entry} />
          </Card>
        ))}
      </Strip>
    </Settling>
  )
}

/**
 * Branches on the type: past the first return only the two kinds of rating remain, and both have a
 * text.
 */
function Entry({ entry }: { entry: FeatureEntry }) {
  if (entry.type === 'activity')
    return (
      <>
        <Picture source={{ uri: entry.img_url }} resizeMode="cover" />
        {entry.title ? <Caption numberOfLines={1}>{entry.title}</Caption> : null}
      </>
    )
  // An anonymous rating may have no author_info, and a post without a header has an empty name.
  // The || below covers both with the label for anonymous ratings, where ?? would leave the empty
  // name standing.
  const { name, avatar } = entry.author_info ?? {}
  return (
    <>
      <Who>
        <Avatar uri={avatar} size={20} shape="round" />
        <Name numberOfLines={1}>{name || '匿名点评'}</Name>
      </Who>
      <Quote numberOfLines={3}>{plainRunText(entry.text)}</Quote>
    </>
  )
}

/**
 * Read only while rendering, when the module has long run to its end, so it may stand below its
 * use. Being one object, it stays the same between renders.
 */
const inRow = { gap: 8, paddingHorizontal: 16 }
