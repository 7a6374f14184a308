/*
 * Lists the recruiter's positions below a header that the caller supplies, and reports a tapped
 * one through `handleSearchJob`. The paging state comes from outside: reaching the end asks it for
 * more, and its status decides what the footer shows. Without positions only the header remains,
 * with neither heading nor footer.
 */
import { type ReactElement, useCallback } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { KTFlatList } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { PagedListState } from '@/core/list/usePagedList'
import type { SearchPosition } from '@/page/recruit/search/talentFilter'

interface Props {
  positions: PagedListState<SearchPosition>
  /** Above the positions. */
  header: ReactElement
  /**
   * Should be stable between renders, since a new function makes `renderPosition` new too.
   */
  handleSearchJob: (position: SearchPosition) => void
}

const { Heading, Row, Lines, Name, Line } = makeParts(tokens => ({
  Heading: text({
    marginTop: 20,
    marginHorizontal: 16,
    marginBottom: 4,
    fontSize: 15,
    fontWeight: '600',
    lineHeight: 21,
    color: tokens['common-primary'],
  }),
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: tokens['common-border'],
  }),
  Lines: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Line: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/**
 * The index keeps keys apart even where two entries share an `ejid`: "a" at 0 and 1 gives "a_0"
 * and "a_1".
 */
const keyOf = ({ ejid }: SearchPosition, at: number) => `${ejid}_${at}`

/** What the recruiter has searched for before, and the own positions to search by. */
export function TalentSearchHome({ positions, header, handleSearchJob }: Props) {
  // `success` means that a page has arrived and another may be fetched, so the footer shows it as
  // `loading`. Other statuses reach the footer unchanged.
  const { list, moreStatus, fetchMore } = positions
  const renderPosition = useCallback(
    ({ item }: ListRenderItemInfo<SearchPosition>) => <PositionEntry position={item} onPress={handleSearchJob} />,
    [handleSearchJob],
  )
  return (
    <KTFlatList
      data={list}
      keyExtractor={keyOf}
      renderItem={renderPosition}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      onEndReachedThreshold={0.5}
      onEndReached={() => {
        // Scrolling fetches only after a success, so it neither doubles a running request nor
        // repeats a failed one. A retry after an error takes a tap on the footer.
        if (moreStatus === 'success') fetchMore()
      }}
      ListHeaderComponent={
        <>
          {header}
          {list.length > 0 ? <Heading accessibilityRole="header">按职位搜索</Heading> : null}
        </>
      }
      ListFooterComponent={
        list.length > 0 ? (
          <FooterLoader
            status={moreStatus === 'success' ? 'loading' : moreStatus}
            footerText="没有更多了"
            onErrorClick={fetchMore}
          />
        ) : null
      }
    />
  )
}

interface EntryProps {
  position: SearchPosition
  onPress: (position: SearchPosition) => void
}

/**
 * The prop is renamed to `job` because the record has a field `position` of its own, the title
 * shown in the first line.
 */
function PositionEntry({ position: job, onPress }: EntryProps) {
  const { tokens } = useTheme()
  const { position, company, city, area, salary } = job
  // Empty parts drop out together with their separator: "上海" and "浦东" give "上海-浦东", and a city
  // alone stands without a dash. The line below does the same with " | ", and cuts "/月" from the
  // salary, so "8-10K/月" reads "8-10K".
  const place = [city, area].filter(Boolean).join('-')
  return (
    <Row accessibilityRole="button" onPress={() => onPress(job)}>
      <Lines>
        <Name numberOfLines={1}>{position}</Name>
        <Line numberOfLines={1}>{[company, place, salary?.replace('/月', '')].filter(Boolean).join(' | ')}</Line>
      </Lines>
      <IconPicture kind="search" size={14} color={tokens['common-tertiary']} />
    </Row>
  )
}
