/*
 * Lays out the salary, degree and experience choices as one scrolling section of the filter.
 * Degree and experience chips write to the store's cache through one shared handler, while the
 * salary goes through the store's own methods, so that the slider, its text and the salary chips
 * follow the same values. Those salary pieces are observers of their own and read the store
 * themselves.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { FilterSheetParts } from '@/components/picker/FilterSheetParts'
import { OptionChips } from '@/components/picker/OptionChips'
import { RangeSlider } from '@/components/picker/RangeSlider'
import type { JobFilterModalStore } from '@/page/job/filter/JobFilterModalStore'
import { SalaryChips } from '@/page/job/filter/SalaryChips'
import { anySalary } from '@/page/job/filter/salaryRanges'

interface Props {
  dataStore: JobFilterModalStore
  /** Another one takes the chips back to what is confirmed. */
  resetTs: number
}

const { ScrollOptionsWrap, ScrollOptionTitleWrapper, ScrollOptionTitle, ActiveTitle, LeftRangeLabel, RightRangeLabel } =
  FilterSheetParts

/** What a job asks of the member, and pays. */
export const PositionFilter = observer(function PositionFilter({ dataStore, resetTs }: Props) {
  // Until the options have come both lists are empty, so the headings stand there before their
  // chips do.
  const { degrees = [], worktimes = [] } = dataStore.option_data
  const { degree, work_times } = dataStore.modal_res_source
  // The cache key is read when a chip changes, not when the section is drawn, so the choice goes
  // to whatever key the store holds at that moment.
  const change = (choice: object) => dataStore.updateModalCache(dataStore.modal_cache_key, choice)
  return (
    <ScrollOptionsWrap>
      <ScrollOptionTitleWrapper>
        <ScrollOptionTitle>
          薪资待遇：
          <SalaryText dataStore={dataStore} />
        </ScrollOptionTitle>
      </ScrollOptionTitleWrapper>
      <SliderBox>
        <SalarySlider dataStore={dataStore} />
      </SliderBox>
      <SalaryChips dataStore={dataStore} />
      <ScrollOptionTitleWrapper style={apart}>
        <ScrollOptionTitle>学历要求</ScrollOptionTitle>
      </ScrollOptionTitleWrapper>
      <OptionChips
        queryKey="degree"
        dataStore={degrees}
        defaultActiveValue={[degree]}
        resetTs={resetTs}
        onChange={change}
      />
      <ScrollOptionTitleWrapper style={apart}>
        <ScrollOptionTitle>工作经验（多选）</ScrollOptionTitle>
      </ScrollOptionTitleWrapper>
      <OptionChips
        queryKey="work_times"
        mode="multiple"
        dataStore={worktimes}
        defaultActiveValue={work_times}
        resetTs={resetTs}
        onChange={change}
      />
    </ScrollOptionsWrap>
  )
})

/**
 * This and the constants further down are declared after the component that uses them. That works
 * because they are read only while rendering, when the whole module has already run.
 */
const apart = { marginTop: 24 }
const { SliderBox } = makeParts(() => ({ SliderBox: view({ marginBottom: 20 }) }))

interface SalaryProps {
  dataStore: JobFilterModalStore
}

// A thumb under a finger draws these two, and nothing around them.
const SalaryText = observer(function SalaryText({ dataStore }: SalaryProps) {
  return <ActiveTitle>{dataStore.modal_salary_text}</ActiveTitle>
})

/**
 * The low and high ends are handed over as defaults, and each move is reported back to the store,
 * which also decides the size of a step.
 */
const SalarySlider = observer(function SalarySlider({ dataStore }: SalaryProps) {
  return (
    <RangeSlider
      min={lowest}
      max={highest}
      step={dataStore.modal_salary_step}
      defaultLow={dataStore.modal_salary_low}
      defaultHigh={dataStore.modal_salary_high}
      renderRangeLabel={renderRangeLabel}
      onChange={dataStore.updateSalaryByRange}
    />
  )
})

/**
 * The ends of the scale are the same pair that means no salary is asked for, 1 and 260, so a
 * slider at full width filters nothing.
 */
const [lowest, highest] = anySalary

/**
 * Kept outside the component so that the slider gets the same function at each render. With the
 * present scale it shows 1K and 260K.
 */
const renderRangeLabel = () => (
  <>
    <LeftRangeLabel>{`${Math.max(lowest, 1)}K`}</LeftRangeLabel>
    <RightRangeLabel>{`${highest}K`}</RightRangeLabel>
  </>
)
