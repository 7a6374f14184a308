/*
 * Sets out samples of the cards, rows and strips of the job pages, with ordinary, overlong and
 * missing content. Most entries pair a component with named sets of props. The two wrapped in
 * `alive` turn their own callback into a change of props, since both leave their state to the
 * caller.
 */
import { CollapsibleCard } from '@/components/layout/CollapsibleCard'
import { alive } from '@/components/sample/alive'
import { Grey } from '@/components/sample/Grey'
import { people } from '@/components/sample/people'
import { samplesOf } from '@/components/sample/Samples'
import { CompanyLogoStrip } from '@/page/job/piece/CompanyLogoStrip'
import { EntryRow } from '@/page/job/piece/EntryRow'
import { PersonMiniCard } from '@/page/job/piece/PersonMiniCard'
import { TitledCardFrame } from '@/page/job/piece/TitledCardFrame'
import { VerticalTypeSelector } from '@/page/job/piece/VerticalTypeSelector'

/**
 * Given to titles, subtitles and tags alike to show how they cut off or wrap.
 */
const long = '一个特别长的标题，长到一行怎么也放不下，只好在末尾省略或者换到下一行'
const onPress = () => {}
const children = <EntryRow title="推荐给我的职位" onPress={onPress} />
const inside = { padding: 12 }
/**
 * `CompanyLogoStrip` takes one string with commas between the addresses, hence the join below; a
 * single address needs none.
 */
const logos = [302, 303, 304, 305].map(id => `/api/pictures/company/${id}.svg`)

/**
 * The index becomes the code, as a string because the selector compares with `===`. 产品 gets '1',
 * so the sample starts with the second pill chosen.
 */
const types = ['技术', '产品', '设计', '运营', '市场'].map((name, code) => ({ name, code: String(code) }))

export default [
  samplesOf(
    alive(CollapsibleCard, change => ({ onPress: childrenShow => change({ childrenShow }) })),
    {
      打开: { title: '屏蔽公司', subTitle: '已屏蔽 2 家公司', children },
      收起: { title: '屏蔽公司', childrenShow: false, children },
      长文: { title: long, subTitle: long },
    },
  ),
  samplesOf(EntryRow, {
    平常: { title: '推荐给我的职位', onPress },
    别的图标: { title: '分享给朋友', icon: 'share', onPress },
    没有入口: { title: long, isEntrance: false },
  }),
  samplesOf(TitledCardFrame, {
    有入口: { title: '热招职位', rightText: '全部 12 个', onPressTitle: onPress, contentStyle: inside, children },
    长标题: { title: long, rightText: '全部', contentStyle: inside, children },
    没有标题: { noTitle: true, contentStyle: inside, children: <Grey>内容</Grey> },
  }),
  samplesOf(
    PersonMiniCard,
    {
      平常: { avatar: people.vip.avatar, title: '林晚', subtitle: '产品经理', relation_tag: '老同事' },
      长文: { title: long, subtitle: long, relation_tag: long },
    },
    { inline: true },
  ),
  samplesOf(CompanyLogoStrip, { 四家: { logos: logos.join(',') }, 一家: { logos: logos[0] } }),
  samplesOf(
    alive(VerticalTypeSelector, change => ({ onChange: selected => change({ selected }) })),
    { 平常: { types, selected: '1', onChange: onPress } },
  ),
]
