/*
 * Draws one post in the lists of a company page by handing it to the general feed row. What it
 * adds is the pin of a post on top and the names under which its list appears in records; listType
 * chooses between the two sets of names.
 */
import { type ComponentProps, memo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { image } from '@/components/parts/Part'
import type { ContentItem } from '@/page/company/content/contentRequests'
import { FeedRow } from '@/page/content/feed/list/FeedRow'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import pin from '@/resource/company/pin.png'

interface Props {
  /**
   * Carries is_on_top beside the fields of a post; without that flag the row gets no extra props.
   */
  item: ContentItem
  index: number
  listType: 'community' | 'enterprise'
  // The list adds it.
  ref?: ComponentProps<typeof FeedRow>['cellRef']
}

const { Pin } = makeParts(() => ({ Pin: image({ width: 20, height: 20, resizeMode: 'contain' }) }))

/**
 * Kept outside the component, so each pinned row gets the same object on every render and a
 * comparison by reference finds no change.
 */
const pinned = { renderHeaderRightIcon: () => <Pin accessibilityLabel="置顶" source={pin} /> }

/** What the lists tell of themselves in the records of their cards. */
export const listInfo = {
  community: { tab: 'company_content_community', page_belong: 'company_index' },
  enterprise: { tab: 'company_content_enterprise', page_belong: 'company_index' },
}

/** A post about a company. Some are pinned. */
export const SpaceFeedRow = memo(function SpaceFeedRow({ item, index, listType, ref = null }: Props) {
  return (
    <FeedRow
      row={item}
      index={index}
      cellRef={ref}
      feedCardMap={MainFeedCardMap}
      extraFeedInfo={listInfo[listType]}
      itemProps={item.is_on_top ? pinned : undefined}
    />
  )
})
