/*
 * Shows groups of chips in their sizes, limits and folded state, and then single chips. The groups
 * react to presses, since `Chips` wraps the component with handlers that work out the next props;
 * the single chips stay as they are.
 */
import { ChoiceChip } from '@/components/choice/ChoiceChip'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { alive } from '@/components/sample/alive'
import { samplesOf } from '@/components/sample/Samples'

const cities = ['北京', '上海', '杭州', '成都', '深圳']
const long = '负责把一句话说清楚再说清楚直到所有人都听懂为止的产品经理'
const onToggle = () => {}
const most = 2
const ground = { padding: 12, backgroundColor: 'rgba(128, 128, 128, 0.15)' }

const Chips = alive(ChoiceChips<string>, (change, { chosen, isSingle, isExpanded, hint }) => ({
  onToggle(city) {
    if (isSingle) return change({ chosen: [city] })
    // Taking the city out first tells whether it was chosen. With 北京 and 成都 chosen, a press on 北京
    // leaves one, so it is dropped; a press on 上海 leaves both, so it is added.
    const others = chosen.filter(one => one !== city)
    const next = others.length < chosen.length ? others : [...chosen, city]
    // In these samples a hint stands for the limit: a third city would make 3, more than `most`,
    // and the press changes nothing.
    if (!hint || next.length <= most) change({ chosen: next })
  },
  onExpand: () => change({ isExpanded: !isExpanded }),
}))

export default [
  samplesOf(Chips, {
    选一个: { title: '工作城市', isSingle: true, options: cities, chosen: ['北京'], onToggle },
    选几个: { title: '工作城市', options: cities, chosen: ['北京', '成都'], onToggle },
    最多两个: { title: '工作城市', hint: '最多选择2个', options: cities, chosen: ['北京', '成都'], onToggle },
    长文字: { title: long, hint: long, options: ['短', long, long + long], chosen: [long], onToggle },
    收起: { title: '工作城市', options: cities, chosen: ['上海'], onToggle, collapsedCount: 2 },
    小一号: { size: 'm', options: cities, chosen: ['上海'], onToggle },
    最小: { size: 's', options: cities, chosen: ['上海'], onToggle },
    在页面底色上: { onPage: true, style: ground, options: cities, chosen: ['上海'], onToggle },
  }),
  samplesOf(
    ChoiceChip,
    { 只告知: { label: '产品经理' }, 已选: { label: '产品经理', isChosen: true, onPress: onToggle } },
    { inline: true },
  ),
]
