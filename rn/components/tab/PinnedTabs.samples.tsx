/*
 * Shows PinnedTabs with a header and three tabs: two hold long lists, the third a single line, so
 * that a short page can be compared with long ones.
 */
import { KTFlatList } from '@/components/list/KTFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { renderSampleRow, sampleRows } from '@/components/sample/sampleRows'
import { PinnedTabs } from '@/components/tab/PinnedTabs'

const { Header, Few } = makeParts(tokens => ({
  Header: text({ padding: 32, fontSize: 20, color: tokens['common-primary'] }),
  Few: text({ padding: 32, textAlign: 'center', color: tokens['common-secondary'] }),
}))

/**
 * The key is also data: `renderPage` turns it into a number for `sampleRows`. One that is no
 * number, like `few`, needs a branch of its own there.
 */
const tabs = [
  { key: '0', name: '推荐' },
  { key: '2000', name: '最新' },
  { key: 'few', name: '我的' },
]

/**
 * Stands outside of any component, so it stays the same function and the memoized pages are not
 * drawn anew. The list does not scroll by itself, because the one around it does.
 */
const renderPage = (key: string) =>
  key === 'few' ? (
    <Few>只有一行</Few>
  ) : (
    <KTFlatList
      data={sampleRows(Number(key), 2000)}
      keyExtractor={row => row}
      renderItem={renderSampleRow}
      scrollEnabled={false}
    />
  )

const samples: Samples = {
  name: 'PinnedTabs',
  states: {
    每页两千行: onStage(
      <PinnedTabs tabs={tabs} header={<Header>滚动后标签栏留在顶部</Header>} renderPage={renderPage} />,
      420,
    ),
  },
}
export default samples
