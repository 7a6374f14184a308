/*
 * Gives the sample pages example states of the pickers for chips, radio groups, single choices,
 * ranges and columns. Each entry of the exported list pairs a component's name with named states;
 * samplesOf takes props for them, while the entries written out by hand hold finished elements.
 * Salary alone keeps state here, since its text has to follow the slider.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { ColumnPicker } from '@/components/picker/ColumnPicker'
import { FilterSheetParts } from '@/components/picker/FilterSheetParts'
import { OptionChips } from '@/components/picker/OptionChips'
import { RadioGroup } from '@/components/picker/RadioGroup'
import { RangeSlider } from '@/components/picker/RangeSlider'
import { SingleChoiceList } from '@/components/picker/SingleChoiceList'
import { Grey } from '@/components/sample/Grey'
import { onStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'

const { LeftRangeLabel, RightRangeLabel } = FilterSheetParts

/**
 * The step depends on the chosen upper end: it is 1 at the initial 15 and becomes 5 once the upper
 * end reaches 30. Every change comes back through `set`, so text and step are drawn anew together.
 */
function Salary() {
  const [[low, high], set] = useState([7, 15])
  return (
    <View style={{ paddingBottom: 12 }}>
      <Grey>{`${low}k~${high}k`}</Grey>
      <RangeSlider
        min={0}
        max={260}
        step={high && high >= 30 ? 5 : 1}
        defaultLow={low}
        defaultHigh={high}
        renderRangeLabel={renderSalaryEnds}
        onChange={(...range) => set(range)}
      />
    </View>
  )
}

/**
 * Declared below Salary, which is no problem: Salary reads it when it is rendered, after the
 * module has been evaluated.
 */
const renderSalaryEnds = () => (
  <>
    <LeftRangeLabel>1K</LeftRangeLabel>
    <RightRangeLabel>260K</RightRangeLabel>
  </>
)

const years = ['全部', '1年以内', '1-3年', '3-5年', '5-10年', '10年以上']
/**
 * The state with a choice shows all three, the one without only the first two, so the long label
 * appears once.
 */
const reasons = [
  { value: 1, label: '随时到岗' },
  { value: 2, label: '月内到岗' },
  { value: 3, label: '先看看机会，合适的话可以谈，具体到岗时间要看手上的项目什么时候能交接完' },
]

const lows = Array.from({ length: 60 }, (_, index) => `${index + 1}k`)
/**
 * Each lower end has its own list of twenty upper ends, starting one above it: 10k, at index 9,
 * gets 11k to 30k. The value joins the places in both columns, so 9-4 means 10k and 15k.
 */
const salaries = {
  mode: 'selector',
  subtitle: ['最低薪资', '最高薪资'],
  data0: lows,
  data1: Object.fromEntries(
    lows.map((low, index) => [low, Array.from({ length: 20 }, (_, more) => `${index + 2 + more}k`)]),
  ),
  value: '9-4',
} as const

/**
 * `satisfies` checks the list against Samples without widening its type.
 */
export default [
  samplesOf(OptionChips, {
    单选: { queryKey: 'degree', dataStore: ['全部', '本科', '硕士', '博士'], defaultActiveValue: ['全部'] },
    多选: {
      queryKey: 'work_times',
      mode: 'multiple',
      dataStore: years,
      defaultActiveValue: ['1-3年', '3-5年'],
    },
  }),
  samplesOf(RadioGroup, { 已选: { options: reasons, initialValue: 2 }, 没有选: { options: reasons.slice(0, 2) } }),
  {
    name: 'SingleChoiceList',
    states: {
      排序: onStage(
        <SingleChoiceList
          dataStore={[
            { name: '综合排序', value: 'default' },
            { name: '最新发布', value: 'new' },
          ]}
          defaultActiveValue="default"
        />,
      ),
    },
  },
  {
    name: 'RangeSlider',
    states: { 薪资: <Salary />, 没有标签: <RangeSlider min={18} max={60} step={5} defaultLow={25} /> },
  },
  {
    name: 'ColumnPicker',
    states: {
      两列: <ColumnPicker data={salaries} />,
      一列: (
        <View style={{ width: 120 }}>
          <ColumnPicker data={{ data0: ['上午', '下午', '晚上'] }} />
        </View>
      ),
    },
  },
] satisfies Samples[]
