/*
 * Gives the sample pages example states of the filter row, the filter tabs and the sheets that
 * open below them. Most states put the styled parts together by hand, with fixed texts in place of
 * real filters. Only FilterTabRow and OptionChips are whole components here, and the tabs get
 * handlers that do nothing, so pressing one changes nothing in the sample.
 */
import { FilterOptionSheetParts } from '@/components/picker/FilterOptionSheetParts'
import { FilterRowParts } from '@/components/picker/FilterRowParts'
import { FilterSheetParts } from '@/components/picker/FilterSheetParts'
import { FilterTabRow } from '@/components/picker/FilterTabRow'
import { FilterTabSheetParts } from '@/components/picker/FilterTabSheetParts'
import { OptionChips } from '@/components/picker/OptionChips'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import right from '@/resource/kit/icon/right.png'

/**
 * The names taken out here and from FilterSheetParts do not clash, so they can be used bare in the
 * markup below.
 */
const { FiltersRow, FilterButton, FilterText } = FilterRowParts
const { ScrollOptionsWrap, ScrollOptionTitleWrapper, ScrollOptionTitle, ActiveTitle } = FilterSheetParts
const { ScrollOptionChoose, ScrollOptionChooseText, ScrollOptionChooseMore } = FilterSheetParts
/**
 * Kept whole, as is Options below: these sets have parts called ScrollOptionsWrap or
 * ScrollOptionTitle too, which would clash with the names taken from FilterSheetParts.
 */
const Tabs = FilterTabSheetParts
const Options = FilterOptionSheetParts

/**
 * The chips below start with 7k~15k, which has to match an entry here letter for letter. The title
 * beside them repeats it as fixed text and does not follow the chips.
 */
const salaries = ['全部', '3k以下', '3k~7k', '7k~15k', '10k~20k', '15k~30k']

/**
 * Value and name are the same word, and none is active; the plain state shows the first four of
 * the six.
 */
const tabs = ['地区', '行业', '公司', '活跃度', '工作经验', '学历'].map(name => ({ value: name, name, active: false }))
/**
 * One active tab with a long name goes before all six, which makes a row of seven. Its value
 * differs from theirs, so the values remain distinct.
 */
const chosen = [{ value: 'locals', name: '呼伦贝尔市鄂伦春自治旗', active: true }, ...tabs]

/**
 * The sheets for sorting and degree show their parts at rest, with no entry marked; in the filter
 * row the first text alone is active.
 */
export default [
  {
    name: 'FilterTabRow',
    states: {
      平常: onStage(<FilterTabRow tabs={tabs.slice(0, 4)} onPress={() => {}} />),
      选了长名称: onStage(<FilterTabRow tabs={chosen} onPress={() => {}} />),
    },
  },
  {
    name: 'FilterSheetParts',
    states: {
      薪资: onStage(
        <ScrollOptionsWrap>
          <ScrollOptionTitleWrapper>
            <ScrollOptionTitle>薪资待遇：</ScrollOptionTitle>
            <ActiveTitle>7k~15k</ActiveTitle>
            <ScrollOptionChoose>
              <ScrollOptionChooseText>更多</ScrollOptionChooseText>
              <ScrollOptionChooseMore source={right} />
            </ScrollOptionChoose>
          </ScrollOptionTitleWrapper>
          <OptionChips queryKey="salary" dataStore={salaries} defaultActiveValue={['7k~15k']} />
        </ScrollOptionsWrap>,
      ),
    },
  },
  {
    name: 'FilterTabSheetParts',
    states: {
      排序: onStage(
        <Tabs.ScrollOptionsWrap>
          <Tabs.ScrollOptionTitleWrapper>
            <Tabs.ScrollOptionTitle>排序</Tabs.ScrollOptionTitle>
          </Tabs.ScrollOptionTitleWrapper>
          <Tabs.TabWrap>
            {['综合', '最新', '距离最近'].map(name => (
              <Tabs.TextWrap key={name}>
                <Tabs.ScrollOptionTitle>{name}</Tabs.ScrollOptionTitle>
              </Tabs.TextWrap>
            ))}
          </Tabs.TabWrap>
        </Tabs.ScrollOptionsWrap>,
      ),
    },
  },
  {
    name: 'FilterOptionSheetParts',
    states: {
      学历: onStage(
        <Options.OptionWrapper>
          {['不限', '本科', '硕士'].map(name => (
            <Options.OptionItem key={name}>
              <Options.ScrollOptionTitle>{name}</Options.ScrollOptionTitle>
            </Options.OptionItem>
          ))}
        </Options.OptionWrapper>,
      ),
    },
  },
  {
    name: 'FilterRowParts',
    states: {
      一行: onStage(
        <FiltersRow>
          <FilterButton hitSlop={8}>
            <FilterText active>杭州</FilterText>
          </FilterButton>
          <FilterButton hitSlop={8}>
            <FilterText>经验</FilterText>
          </FilterButton>
          <FilterButton hitSlop={8}>
            <FilterText>薪资</FilterText>
          </FilterButton>
        </FiltersRow>,
      ),
    },
  },
] satisfies Samples[]
