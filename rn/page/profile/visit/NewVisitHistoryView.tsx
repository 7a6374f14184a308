/*
 * Puts together the visit history: a header with a gradient, the tabs, and the list of the active
 * tab. `useVisitTabs` holds the state, with one store for each tab, found by the tab's index. The
 * first opening and each click take the same path through `openTab`, which tells the hook of the
 * choice and starts a load where one is needed.
 */
import { useEffect } from 'react'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, view } from '@/components/parts/Part'
import { TopTabs } from '@/components/tab/TopTabs'
import { useTheme } from '@/components/theme/useTheme'
import type { MyCard } from '@/core/member/MyCard'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useVisitTabs } from '@/page/profile/visit/useVisitTabs'
import { VisitHeader } from '@/page/profile/visit/VisitHeader'
import { VisitTabList } from '@/page/profile/visit/VisitTabList'
import title from '@/resource/profile/visit/title.png'

/**
 * The header is 84 high but takes only 44 in the layout, because of the margin of -40: the tabs
 * lie over the lower part of the gradient.
 */
const { Whole, ListHeaderContainer, ListHeaderLinearBG, ListHeaderContent, Title } = makeParts(tokens => ({
  Whole: view({ flex: 1, width: '100%', backgroundColor: tokens['bg-card'] }),
  ListHeaderContainer: view({
    height: 84,
    marginBottom: -40,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
  }),
  ListHeaderLinearBG: part(AngleGradient, { flex: 1 }),
  ListHeaderContent: view({ paddingTop: 16 }),
  Title: image({
    position: 'absolute',
    top: 6,
    left: -13,
    width: 147,
    height: 57,
    resizeMode: 'contain',
    tintColor: tokens['common-primary'],
  }),
}))

const from = 'new_visit_history'

/** Who looked at the member, and whom the member looked at. */
export function NewVisitHistoryView({ mycard }: { mycard?: Partial<MyCard>; from?: string }) {
  const { isDark, tokens } = useTheme()
  const { radar_tabs, active_index, tab_state_map, onChange, loadData } = useVisitTabs(from, mycard)
  // A store counts as `init` once its first page has come, even an empty one, so going back to
  // such a tab does not load it again. A tab whose first page failed is asked for anew at the next
  // click.
  const openTab = useEffectEvent((index: number) => {
    const tab = radar_tabs[index]
    if (!tab) return
    onChange(tab, index)
    if (!tab_state_map[index]?.init) loadData(tab, index)
  })
  useEffect(() => openTab(0), [])
  // The header counts from the first tab's store, whichever tab is active, and stays without
  // counts until that store exists.
  const came = tab_state_map[0]
  return (
    <Whole>
      <ListHeaderContainer>
        <ListHeaderLinearBG colors={[isDark ? tokens['common-blue-bg'] : '#EBF1FF', tokens['bg-card']]}>
          <ListHeaderContent>
            <Title source={title} accessibilityLabel="访客" />
            {came ? <VisitHeader store={came} from={from} /> : null}
          </ListHeaderContent>
        </ListHeaderLinearBG>
      </ListHeaderContainer>
      <TopTabs tabs={radar_tabs} activeIndex={active_index} onTabClick={(_key, index) => openTab(index)} />
      <VisitTabList active_index={active_index} tab_state_map={tab_state_map} />
    </Whole>
  )
}
