/*
 * Holds a sample of each picker with just enough of a caller around it to be tried by hand or by a
 * test. A button supplies visible and hide, Kept adds the chosen value, and the picker gets all of
 * them as properties. A choice goes from the picker to choose, which stores it and closes the
 * popup, and the new value is then printed below as JSON. Samples whose choice is not kept use the
 * button alone or, like Areas, hold their own state.
 */
import { type ReactNode, useState } from 'react'
import type { Option } from '@/components/choice/RadioOptionGroup'
import { PopupModal } from '@/components/overlay/PopupModal'
import { CityPicker } from '@/components/picker/CityPicker'
import CountryPicker, { type WorldPlace } from '@/components/picker/CountryPicker'
import { CourseConfigPopup } from '@/components/picker/CourseConfigPopup'
import type { FetchOptions } from '@/components/picker/FetchOptions'
import { IndustrySelect } from '@/components/picker/IndustrySelect'
import { OptionPickerPopup } from '@/components/picker/OptionPickerPopup'
import { listPopup } from '@/components/picker/popupHeight'
import { type Place, RegionPicker } from '@/components/picker/RegionPicker'
import { regions } from '@/components/picker/regions'
import { SearchSelectPopup } from '@/components/picker/SearchSelectPopup'
import { TwoLevelDropDownPicker } from '@/components/picker/TwoLevelDropDownPicker'
import { TwoLevelListPicker } from '@/components/picker/TwoLevelListPicker'
import { ByButton } from '@/components/sample/ByButton'
import { Grey } from '@/components/sample/Grey'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'

/**
 * What Kept hands to its children. A choice goes through choose, which also closes; hide closes
 * and leaves the value as it was.
 */
interface Caller<Value> {
  visible: boolean
  value: Value
  choose: (value: Value) => void
  hide: () => void
}

/** A caller that shows what it was told. */
function Kept<Value>({ first, children }: { first: Value; children: (caller: Caller<Value>) => ReactNode }) {
  // The property first only seeds the state. A later change of it does not replace what was
  // chosen.
  const [value, setValue] = useState(first)
  return (
    <>
      <ByButton>
        {(visible, hide) =>
          children({
            visible,
            value,
            hide,
            // Stores the value and closes in one step, so a picker wired to it need not call hide
            // after a choice. A popup that reports a value before the user is done would be closed
            // by this too.
            choose: next => {
              setValue(next)
              hide()
            },
          })
        }
      </ByButton>
      <Grey style={{ flex: 1, margin: 8 }}>{JSON.stringify(value)}</Grey>
    </>
  )
}

/**
 * The value is the index, a number from 0 to 3. The sample that starts with 1 therefore opens at
 * 月内到岗.
 */
const dates = ['随时到岗', '月内到岗', '考虑机会', '暂不考虑'].map((label, value) => ({ value, label }))
/**
 * The label serves as the value as well, so labels must stay distinct.
 */
const positions = ['后端开发', '前端开发', '产品经理', '设计师', '销售'].map(label => ({ value: label, label }))
/**
 * Answers like a server, from the list above. The keyword 开发 leaves 后端开发 and 前端开发, and an empty
 * keyword keeps all five, since every text includes the empty one. The page number is ignored
 * because remain is false: the first answer is already the whole list.
 */
const fetchPositions: FetchOptions = async (_page, { keyword }) => [
  { list: positions.filter(({ label }) => label.includes(keyword)), remain: false },
  0,
]
/**
 * Makes a new rejected promise at each call, so asking again fails as well and the popup stays in
 * its failed state.
 */
const failing: FetchOptions = () => Promise.reject(new Error('没有网络'))

/**
 * Two levels in the shape that readLevels reads: the first array found in a record is its lower
 * level. For the first 全部 that array is empty, which readLevels turns into a single item 全部. The
 * name 全部 also appears below 01, so entries are told apart by level and value, not by name.
 */
const professions = [
  { name: '全部', value: '全部', majors: [] },
  {
    name: 'IT/互联网/游戏',
    value: '01',
    majors: [
      { name: '全部', value: '全部' },
      { name: '电子商务', value: '0101' },
      { name: '社交网络', value: '0102' },
    ],
  },
  { name: '金融', value: '02', majors: [{ name: '银行', value: '0201' }] },
]
/**
 * name and value are fields to read in the records above; profession and major are the names under
 * which the two levels of a choice are told.
 */
const majorKeys = { name: 'name', value: 'value', l1: 'profession', l2: 'major' }

/**
 * Reshapes the regions into names with items. No value is given, so a reader such as readLevels
 * falls back to the name.
 */
const areas = regions.map(({ province, cities }) => ({
  name: province,
  items: cities.map(({ city }) => ({ name: city })),
}))

/**
 * Keeps its own state instead of using Kept, because this picker is given no visible or hide, and
 * tells both levels in one onChange.
 */
function Areas() {
  const [chosen, choose] = useState<{ level1?: { name?: string }; level2?: { name?: string } }>({})
  return (
    <TwoLevelDropDownPicker
      list={areas}
      def_show_text="全国"
      modal_title="选择地区"
      selected_level1={chosen.level1}
      selected_level2={chosen.level2}
      onChange={choose}
    />
  )
}

/**
 * Twelve lessons, numbered from 1 although the index starts at 0, to give the popup a list of some
 * length.
 */
const courses = Array.from({ length: 12 }, (_, index) => ({
  title: `第 ${index + 1} 课`,
  desc: '每周三晚八点直播，之后可以看回放。',
}))

/**
 * The tests find a sample by its name and open its first state, so renaming a sample or putting
 * another state first changes what they run. The satisfies at the end checks the shape without
 * widening the type.
 */
export default [
  {
    name: 'RegionPicker',
    inline: true,
    states: {
      没有限制: (
        <Kept<Place> first={{ province: '', city: '' }}>
          {({ visible, value, choose, hide }) => (
            <RegionPicker locations={regions} visible={visible} value={value} onChange={choose} onCancel={hide} />
          )}
        </Kept>
      ),
    },
  },
  {
    name: 'CityPicker',
    inline: true,
    states: {
      已选: (
        <Kept<Place> first={{ province: '浙江', city: '杭州' }}>
          {({ visible, value, choose, hide }) => (
            <CityPicker visible={visible} value={value} onChange={choose} onCancel={hide} />
          )}
        </Kept>
      ),
    },
  },
  {
    name: 'CountryPicker',
    inline: true,
    states: {
      已选: (
        <Kept<WorldPlace> first={{ country_region: '日本', province: '京都府', city: '京都' }}>
          {({ visible, value, choose, hide }) => (
            <CountryPicker visible={visible} value={value} onChange={choose} onCancel={hide} />
          )}
        </Kept>
      ),
    },
  },
  {
    name: 'TwoLevelListPicker',
    alsoCalled: ['TwoLevelOptionList'],
    states: {
      行业: onStage(
        <TwoLevelListPicker
          dataStore={professions}
          queryKeys={majorKeys}
          defaultActiveValue={{ l1: '01', l2: '0102' }}
        />,
        260,
      ),
    },
  },
  {
    name: 'TwoLevelDropDownPicker',
    alsoCalled: ['TwoLevelPicker'],
    inline: true,
    states: { 地区: <Areas /> },
  },
  {
    name: 'IndustrySelect',
    inline: true,
    states: {
      多选: (
        <Kept<Option[]> first={[]}>
          {({ visible, value, choose, hide }) => (
            <IndustrySelect visible={visible} value={value} onSubmit={choose} onCancel={hide} />
          )}
        </Kept>
      ),
    },
  },
  {
    name: 'SearchSelectPopup',
    alsoCalled: ['SearchableBottomPicker'],
    inline: true,
    states: {
      单选: (
        <Kept<Option | undefined> first={undefined}>
          {({ visible, value, choose, hide }) => (
            <SearchSelectPopup
              single
              title="选择职位"
              placeholder="请选择职位"
              searchPlaceholder="请输入职位名称"
              fetcher={fetchPositions}
              visible={visible}
              value={value && [value]}
              onSubmit={choose}
              onCancel={hide}
            />
          )}
        </Kept>
      ),
      加载失败: (
        <ByButton>
          {(visible, hide) => (
            <SearchSelectPopup title="选择职位" fetcher={failing} visible={visible} onSubmit={hide} onCancel={hide} />
          )}
        </ByButton>
      ),
    },
  },
  {
    name: 'OptionPickerPopup',
    inline: true,
    states: {
      求职状态: (
        <Kept<number> first={1}>
          {({ visible, value, choose, hide }) => (
            <OptionPickerPopup
              title="求职状态"
              options={dates}
              visible={visible}
              value={value}
              onChange={option => choose(option.value)}
              onCancel={hide}
            />
          )}
        </Kept>
      ),
    },
  },
  {
    name: 'CourseConfigPopup',
    inline: true,
    states: {
      十二课: (
        <ByButton>
          {(visible, hide) => (
            <PopupModal visible={visible} showTitle={false} footer={null} style={listPopup} onClose={hide}>
              <CourseConfigPopup courseConfig={courses} closeCoursePopup={hide} />
            </PopupModal>
          )}
        </ByButton>
      ),
    },
  },
] satisfies Samples[]
