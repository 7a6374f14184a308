/*
 * Shows a sideways row of entries gathered from three hooks, and nothing at all while none has a
 * title. Two of the sources are loaded on mount, and all three when the tab is refreshed. Whether
 * they are all initialised is passed to `useArrival`. A tap on an entry opens its `url`.
 */
import { useEffect } from 'react'
import { ScrollView } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { CountBadge } from '@/components/tag/CountBadge'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useArrival } from '@/page/network/module/ArriveTogether'
import { useTabRefresh } from '@/page/network/module/TabRefreshContext'
import { V7ModuleParts } from '@/page/network/module/V7ModuleParts'
import {
  type RadarEntry,
  useDiscoverNetworkEntry,
  useRadarEnter,
  useRadarKeyCategoryEntry,
} from '@/page/network/radar/radarEntries'

const { ModuleBlock } = V7ModuleParts
const { Entry, TitleRow, Title, Words } = makeParts(tokens => ({
  Entry: touchable({ width: 140, padding: 12, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  TitleRow: view({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  Title: text({ flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '500', color: tokens['common-primary'] }),
  Words: text({ marginTop: 2, fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
}))

const row = { gap: 8, padding: 12 }

/** The ways to the radar, on the network tab. */
export function RadarEntriesBlock() {
  const radar = useRadarEnter()
  const discover = useDiscoverNetworkEntry()
  const categories = useRadarKeyCategoryEntry()
  // The braces keep this from returning anything: React takes what an effect returns for its
  // cleanup. The categories are not loaded here but in the refresh below.
  const load = () => {
    radar.loadData()
    discover.loadData()
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, and when the tab is pulled
  useEffect(load, [])
  useTabRefresh(() => {
    load()
    categories.loadCategoryEntry()
  })
  // True as long as at least one source is not initialised, false once all three are. With two
  // ready and one outstanding it is still true.
  useArrival(!(radar.init && discover.init && categories.init))

  // The order on screen is radar, discover, then the categories. The filter reads `title` from
  // each entry, so `data` of the first two hooks must be an object even before it is loaded; an
  // object without a title is dropped.
  const entries = [radar.data, discover.data, ...categories.data].filter(({ title }) => title)
  // Must stay below the hooks. React needs the same hooks in the same order on each render, and
  // this result changes as data comes in.
  if (entries.length === 0) return null
  return (
    <ModuleBlock>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={row}>
        {entries.map((entry, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two entries may say the same
          <EntryCard key={index} {...entry} />
        ))}
      </ScrollView>
    </ModuleBlock>
  )
}

/**
 * The title is also what the exposure record carries, so two entries with the same title look
 * alike there.
 */
function EntryCard({ title, desc, url, red_dot }: RadarEntry) {
  const page = usePageContext()
  return (
    <ExposureTracker event="radar.entry" extra={{ title }} once>
      <Entry
        accessibilityRole="link"
        activeOpacity={0.8}
        pressThrottle={500}
        onPress={() => openSchemaThrottle(page, url)}
      >
        <TitleRow>
          <Title numberOfLines={1}>{title}</Title>
          <CountBadge dot show={Boolean(red_dot)} />
        </TitleRow>
        {desc ? <Words numberOfLines={1}>{desc}</Words> : null}
      </Entry>
    </ExposureTracker>
  )
}
