/*
 * Draws one interest as a rounded tag that can be chosen but not unchosen. A tap logs the click,
 * marks the tag in a set kept for the run and in local state, then fetches posts and passes them
 * to the parent. The set is what a newly mounted tag reads; the state is what makes this one
 * redraw.
 */
import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'
import { TapBox } from '@/components/touch/TapBox'
import { usePageContext } from '@/core/page/PageContext'
import { readAs } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { forRun } from '@/core/storage/runMemory'
import { logSchema } from '@/core/tracking/pingUrls'
import { useDebounceFn } from '@/core/util/useDebounceFn'
import type { InterestTag as Interest } from '@/page/record/feed/contentBlocks'
import { feedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { stampRequest } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  data: Interest
  /** Its place in the card. */
  index: number
  onTagReturnFeeds?: (answer: { item: Interest; index: number; feeds: FeedItem[] }) => void
}

const { Tag, Label } = makeParts(tokens => ({
  Tag: part(
    TapBox,
    {
      height: 32,
      justifyContent: 'center',
      paddingHorizontal: 14,
      borderRadius: 16,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { selected: { backgroundColor: tokens['tag-selected-bg'] } },
  ),
  Label: text(
    { fontSize: 13, lineHeight: 18, color: tokens['common-primary'] },
    { selected: { color: tokens['common-blue'] } },
  ),
}))

/**
 * Swallows a failed fetch: the tag stays chosen and the parent is not called. Errors thrown by the
 * parent's callback do not come here.
 */
const nothing = () => {}

/**
 * An answer without feeds becomes an empty list, which still reaches the parent.
 */
async function fetchInterestFeeds({ tag_id }: Interest): Promise<FeedItem[]> {
  const { feeds = [], request_id } = await kel_get('feed/v6/my_interest_feeds', { tag_id }).then(readAs(feedEnvelope))
  stampRequest(feeds, request_id)
  return feeds.map(feed => ({ ...feed, enable_insert_animating: true }))
}

/** Tags stay chosen when their card is scrolled away and drawn anew. */
const chosen = forRun(() => new WeakSet<Interest>())

/** An interest to choose. The first tap fetches posts about it. */
export function InterestTag({ data, index, onTagReturnFeeds }: Props) {
  const { react_id } = usePageContext()
  // The set goes by the record object, not by tag_id: another object for the same interest starts
  // out unchosen.
  const [selected, setSelected] = useState(() => chosen().has(data))
  const { run: choose } = useDebounceFn(
    () => {
      logSchema(react_id, data.click_pings)
      // Marked before the fetch, so that a tag mounted again while it is under way already shows
      // as chosen.
      chosen().add(data)
      setSelected(true)
      fetchInterestFeeds(data).then(feeds => onTagReturnFeeds?.({ item: data, index, feeds }), nothing)
    },
    { wait: 500, edges: ['leading'] },
  )
  return (
    // A chosen one keeps its taps to itself, or the second of two would open the card.
    <Tag selected={selected} activeOpacity={selected ? 1 : undefined} onPress={() => selected || choose()}>
      <Label selected={selected}>{data.text ?? ''}</Label>
    </Tag>
  )
}
