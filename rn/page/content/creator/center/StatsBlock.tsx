/*
 * Shows two cards of figures for a business type: how much the creator has written, and how the
 * content fares. Both answers have the same shape and pass through `read` and `hasAny` before
 * `useRecord` keeps them. The cells of the first card open the content page at the matching tab,
 * its link opens that page without a tab, and the link of the second leads to the income page.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { getContentAnalysisApi } from '@/page/content/creator/api/contentAnalysisApi'
import { getContentCnt } from '@/page/content/creator/api/creatorCenterApi'
import { CenterBlock } from '@/page/content/creator/center/CenterBlock'
import { creatorStats } from '@/page/content/creator/center/centerRecords'
import { contentTabs } from '@/page/content/creator/content/contentTabs'
import { readAnswer } from '@/page/content/creator/readAnswer'
import { CreatorStatCell } from '@/page/content/creator/widget/CreatorStatCell'
import { LinkLabel } from '@/page/content/creator/widget/LinkLabel'

const { Cells } = makeParts(() => ({ Cells: view({ flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 }) }))

const read = readAnswer(creatorStats)
/**
 * Unwraps `data` and turns an empty list into undefined, so that neither card is handed a list
 * without cells.
 */
const hasAny = <Row,>({ data }: { data?: Row[] }) => (data?.length ? data : undefined)

/**
 * These stand outside the component and so stay the same functions from one render to the next.
 */
const getCounts = (type: number) => getContentCnt(type).then(read).then(hasAny)
const getAnalysis = (type: number) => getContentAnalysisApi(type).then(read).then(hasAny)

/**
 * Four cells fill a line, and a fifth wraps to the next.
 */
const quarter = { width: '25%' } as const
/** Room for large numbers, and for what yesterday has added. */
const half = { width: '50%' } as const

/** How much a creator has written, and how it fares. */
export function StatsBlock({ businessType }: { businessType: number }) {
  const context = usePageContext()
  // Two separate records let each card load, fail or be left out without the other.
  const counts = useRecord({ fetcher: getCounts, filter: businessType })
  const analysis = useRecord({ fetcher: getAnalysis, filter: businessType })
  // `query` is left out by the link for everything, and only the cells pass a tab.
  const open = (query?: object) => openSchemaThrottle(context, screenRoute('CreatorContent', query))
  // The tab is the place of the cell's type in `contentTabs`: `gossip` gives 1 and `article` 3. A
  // missing or unknown type gives -1, which `Math.max` lifts to 0, the tab of feeds. The order of
  // that list thus has to match the tabs of the content page.
  return (
    <>
      <CenterBlock title="我的内容" aside={<LinkLabel onPress={() => open()}>查看全部</LinkLabel>} record={counts}>
        {cells => (
          <Cells>
            {cells.map(({ type, name, cnt }) => (
              <CreatorStatCell
                key={name}
                name={name}
                cnt={cnt}
                onPress={() => open({ tab: Math.max(0, contentTabs.indexOf(type ?? '')) })}
                style={quarter}
              />
            ))}
          </Cells>
        )}
      </CenterBlock>
      <CenterBlock
        title="内容数据"
        aside={
          <LinkLabel onPress={() => openSchemaThrottle(context, screenRoute('CreatorIncome'))}>创作收益</LinkLabel>
        }
        record={analysis}
      >
        {cells => (
          <Cells>
            {cells.map(({ name, cnt, increment }) => (
              <CreatorStatCell key={name} name={name} cnt={cnt} increment={increment} showIncrement style={half} />
            ))}
          </Cells>
        )}
      </CenterBlock>
    </>
  )
}
