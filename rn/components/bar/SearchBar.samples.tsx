/*
 * Shows the search bar as opened, while typing, with a search button and with text too long for
 * the field.
 */
import { RightButton } from '@/components/bar/RightButton'
import { SearchBar, type SearchBarProps } from '@/components/bar/SearchBar'
import { alive } from '@/components/sample/alive'
import { allOnStage } from '@/components/sample/onStage'
import { samplesOf } from '@/components/sample/Samples'

const nothing = () => {}
const bar = { value: '', onChangeText: nothing, onSearch: nothing }

const states: Record<string, SearchBarProps> = {
  打开时: { ...bar, placeholder: '找公司', showBack: true },
  正在输入: { ...bar, value: '鹿栈', showCancel: true },
  带搜索按钮: { ...bar, placeholder: '找人', showBack: true, renderSearchBtn: () => <RightButton>搜索</RightButton> },
  长文字: { ...bar, value: '一个比搜索框还要长出不少的关键词，后面的字也就看不见了', showCancel: true },
}

/**
 * `SearchBar` keeps no text itself, so typing is turned into a change of its `value` prop.
 */
const samples = samplesOf(
  alive(SearchBar, change => ({ onChangeText: value => change({ value }) })),
  states,
  { alsoCalled: ['useSearchSteps', 'searchBarBtnStatus', 'noValueSubmitPlaceholder'] },
)
/**
 * Keeps the other fields and replaces only the states by their staged versions.
 */
export default { ...samples, states: allOnStage(samples.states) }
