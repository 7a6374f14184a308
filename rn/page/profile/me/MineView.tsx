/*
 * Draws the own tab as a single scrolled column in which the header and the member card stand
 * first whatever the status. Below them come the error row or the loading block, then the counts,
 * the service grid, the ad and the entry lists, which are left out while the record holds nothing
 * for them. The record, the badges and their setters come in through the props, and taps go out
 * through the callbacks. The one piece of state kept here is whether a pull is under way.
 */
import { useState } from 'react'
import { RefreshControl } from 'react-native'
import { InsetCard } from '@/components/layout/InsetCard'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, scrollView, touchable, view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { MeMemberCard } from '@/page/member/MeMemberCard'
import type { Badges, CountName } from '@/page/profile/me/badges'
import CountAreas from '@/page/profile/me/CountAreas'
import { EntryList } from '@/page/profile/me/EntryList'
import { MineHeader } from '@/page/profile/me/MineHeader'
import type { MineRecord } from '@/page/profile/me/MineRecord'
import { ServiceGrid } from '@/page/profile/me/ServiceGrid'

interface Props {
  /**
   * Fields may be missing: before the first answer it can hold little more than the local settings
   * rows, so the blocks check their own field before they are drawn.
   */
  mine: MineRecord
  badges: Badges
  setBadge: Record<CountName, (count: number) => void>
  /** Grows each time that the tab is loaded anew. */
  turn: number
  /** Of most of the tab: until the server has answered once, only the settings are there. */
  status: LoadStatus
  /**
   * Serves both the pull and the tap on the error row. Only the pull turns the spinner.
   */
  onRefresh: () => Promise<unknown>
  onAvatar: () => void
  onProfile: () => void
  onComplete: () => void
  /**
   * Takes undefined as well, since an item or an entry may come without a url.
   */
  onOpen: (url?: string) => void
}

/**
 * The margins of 12 at both sides leave the ad 351 of a width of 375, where the ratio makes it 72
 * high. The ratio also gives it that height before the picture has come, so the lists below do not
 * jump.
 */
const { Screen, Frame, Ad, AdPicture } = makeParts(tokens => ({
  // Nothing is scrolled under the status bar.
  Screen: view({ flex: 1, paddingTop: STATUS_BAR_HEIGHT, backgroundColor: tokens['bg-page'] }),
  // The host's tabs lie over its end.
  Frame: scrollView({ flex: 1, paddingBottom: 96 }),
  Ad: touchable({ marginTop: 12, marginHorizontal: 12 }),
  AdPicture: netImage({ width: '100%', aspectRatio: 351 / 72, borderRadius: 8 }),
}))

/** The own tab: who one is, what is new, and the ways to everything else. */
export function MineView(props: Props) {
  const { mine, badges, setBadge, turn, status, onRefresh, onAvatar, onProfile, onComplete, onOpen } = props
  // Needed here for the ad alone. Its dark picture is used just where the record has one; without
  // it, the light picture shows in dark mode too.
  const { isDark } = useTheme()
  const [isRefreshing, setRefreshing] = useState(false)
  // The lists fall back to an empty array because they are mapped without a check, unlike the
  // other three.
  const { service_count_areas, service_content_items, card_items = [], ad } = mine
  // The spinner turns from the pull until the promise of onRefresh resolves, so that promise has
  // to stand for the whole load and not just for its start.
  const pull = async () => {
    setRefreshing(true)
    await onRefresh()
    setRefreshing(false)
  }
  // The status adds a row and takes nothing away: on an error the rows of card_items still show
  // beneath it, so the settings stay within reach.
  return (
    <Screen>
      <ExposureContainer exposureMode="scrollView">
        <Frame refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={pull} />}>
          <MineHeader mine={mine} onAvatar={onAvatar} onProfile={onProfile} onComplete={onComplete} />
          <MeMemberCard turn={turn} />
          {status === 'error' ? <FooterLoader status="error" onErrorClick={onRefresh} wrapperStyle={noGap} /> : null}
          {status === 'loading' ? <BlockLoader status="loading" wrapperStyle={asHighAsUsual} /> : null}
          {service_count_areas?.length ? (
            <InsetCard>
              <CountAreas
                service_count_areas={service_count_areas}
                influenceBadge={badges.influence}
                caFeedBadge={badges.caFeed}
                newVisitorBadge={badges.newVisitor}
                setInfluenceBadge={setBadge.influence}
                setCaFeedBadge={setBadge.caFeed}
                setNewVisitorBadge={setBadge.newVisitor}
                onOpen={onOpen}
              />
            </InsetCard>
          ) : null}
          {service_content_items?.length ? (
            <InsetCard outerStyle={below}>
              <ServiceGrid
                items={service_content_items}
                counts={{
                  content_items_medal_wall: mine.service_content_items__medal_wall,
                  content_items_medal_activity: mine.service_content_items__medal_activity,
                }}
                onOpen={onOpen}
              />
            </InsetCard>
          ) : null}
          {ad ? (
            <Ad accessibilityLabel={ad.title} onPress={() => onOpen(ad.url)}>
              <AdPicture source={{ uri: (isDark && ad.image_dark) || ad.image }} />
            </Ad>
          ) : null}
          {card_items.map(rows => (
            <EntryList key={rows[0]?.key} rows={rows} badges={badges} onOpen={onOpen} />
          ))}
        </Frame>
      </ExposureContainer>
    </Screen>
  )
}

// The settings do not move under the finger when the rest has come.
const asHighAsUsual = { height: 555 }
const below = { marginTop: 12 }
const noGap = { marginBottom: 0 }
