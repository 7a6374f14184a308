import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { PlaceholderSection } from '@/components/skeleton/PlaceholderSection'

const { Sections, End } = makeParts((tokens, isDark) => ({
  Sections: view({ gap: 8, backgroundColor: isDark ? tokens['bg-page'] : '#F4F5FA' }),
  End: text({ width: '100%', textAlign: 'center', color: isDark ? tokens['common-tertiary'] : '#B1B6C1' }),
}))

// What the list of recommended headhunters shows in the place of its rows, and behind the last one.

export const Empty = () => <EmptyPageView title="暂无猎头人脉推荐" style={{ marginTop: 119 }} />

export const Loading = () => (
  <Sections>
    <PlaceholderSection />
    <PlaceholderSection />
    <PlaceholderSection />
  </Sections>
)

export const NoMore = () => <End>已经到底了</End>
