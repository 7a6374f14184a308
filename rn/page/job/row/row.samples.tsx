/*
 * Sets out sample states for the job rows and the head of a list, with long texts beside plain
 * ones to show where lines are cut. The values at the top are shared, so a change to one reaches
 * several samples. Most parts take theirs as props; the head reads the route, so its values travel
 * through a page context.
 */
import type { ReactNode } from 'react'
import { alive } from '@/components/sample/alive'
import { onStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { CompactJobStyles as compact } from '@/page/job/row/CompactJobStyles'
import { JobDescriptionCard } from '@/page/job/row/JobDescriptionCard'
import { PromotedJobsHeader } from '@/page/job/row/PromotedJobsHeader'
import { SelectableJobRow } from '@/page/job/row/SelectableJobRow'
import { TopPlacementRow } from '@/page/job/row/TopPlacementRow'

const clogo = '/api/pictures/company/302.svg'
/**
 * Spread into card and position, which share these field names. JobDescriptionCard calls two of
 * them degree and worktime, so its sample writes them out.
 */
const place = { province: '上海', degree_str: '本科', work_time_str: '3-5年' }
const card = { id: 1, position: '产品经理', company: '盐粒音画', clogo, salary_str: '20k-35k', ...place }
/**
 * Holds the salary as numbers, where card has it as a finished text, because the two rows read it
 * differently.
 */
const position = { name: '产品经理', company: '盐粒音画', salary_min: 20, salary_max: 35, salary_share: 14, ...place }
const long = '高级商业化产品经理（出海电商与本地生活方向）'
const longCompany = '海岸云（上海）信息技术服务有限公司'
/**
 * Does nothing, yet its presence matters: given to SelectableJobRow, it leaves the mark as the
 * only place to choose.
 */
const onPress = () => {}

/**
 * Everything but children becomes the query, just as if the page had been opened with it.
 */
const Spread = ({ children, ...query }: { children: ReactNode; company: string; name: string; avatar?: string }) => {
  const page = usePageContext()
  // Only req is replaced; the rest of the surrounding page context is kept for whatever else reads
  // it.
  return <PageContext value={{ ...page, req: { component: 'KitPage', query } }}>{children}</PageContext>
}
/**
 * 盐粒音画 makes a title of 7 characters and stays whole. longCompany has 17, which makes 20, so its
 * title is cut.
 */
const headOf = (company: string) =>
  onStage(
    <Spread company={company} name="许念安" avatar="/api/pictures/avatar/1003.svg">
      <PromotedJobsHeader />
    </Spread>,
  )

/**
 * alive feeds the reported checked back in as a prop; without that a tap would change nothing, as
 * the row keeps no state. Of the two placement samples, the first has a line beneath and the blue
 * button, the last has no line and the grey one.
 */
const samples: Samples[] = [
  samplesOf(
    alive(SelectableJobRow, change => ({ onCheckedChange: checked => change({ checked }) })),
    {
      平常: { card },
      已选: { card: { ...card, salary_share: 12 }, checked: true },
      长文: { card: { ...card, position: long, company: longCompany } },
      只有勾选框可选: { card, onPress },
    },
  ),
  samplesOf(TopPlacementRow, {
    平常: { list: [position, position], item: position, index: 0, hasBalance: true, exposureHandle: onPress },
    最后: {
      list: [position],
      item: { ...position, name: long, company: longCompany },
      index: 0,
      exposureHandle: onPress,
    },
  }),
  samplesOf(JobDescriptionCard, {
    平常: {
      data: {
        icon: clogo,
        position: '产品经理',
        province: '上海',
        city: '浦东',
        degree: '本科',
        worktime: '3-5年',
        salary_info: '20k-35k',
        salary_share: 14,
      },
    },
  }),
  { name: 'PromotedJobsHeader', states: { 平常: headOf('盐粒音画'), 长名: headOf(longCompany) } },
  {
    name: 'CompactJobStyles',
    states: {
      平常: onStage(
        <compact.Main>
          <compact.Logo source={{ uri: clogo }} />
          <compact.Content>
            <compact.PositionInfo>
              <compact.Title numberOfLines={1}>{long}</compact.Title>
              <compact.Salary>20k-35k</compact.Salary>
            </compact.PositionInfo>
            <compact.ComponayInfo numberOfLines={1}>{longCompany}</compact.ComponayInfo>
          </compact.Content>
        </compact.Main>,
      ),
    },
  },
]
export default samples
