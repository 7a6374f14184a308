/*
 * Sets up samples of the panel, the button, the menu and the card with fixed entries. Callbacks
 * answer with a toast, so a tap shows which way it went: the text of the chosen entry, or a fixed
 * text for a report. The same entries serve the panel and the button.
 */
import { ByButton } from '@/components/sample/ByButton'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { UnwillCard } from '@/page/post/bar/unwill/UnwillCard'
import { UnwillList } from '@/page/post/bar/unwill/UnwillList'
import { UnwillPanel } from '@/page/post/bar/unwill/UnwillPanel'
import { COMMENT_ICON, SHARE_ICON, UNLIKED_ICON } from '@/page/post/icons/feedActionIcons'
import { UnwillButton } from '@/page/post/UnwillButton'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

/**
 * Holds the cases the panel tells apart: a group with a description, plain reasons, and the entry
 * of type -1, which goes to onClickComplain instead of onClickItem.
 */
const items: UnwillEntry[] = [
  {
    text: '内容质量差',
    desc: '标题党、广告软文、低俗等',
    sub_items: [
      { text: '标题党', type: 11 },
      { text: '广告软文', type: 12 },
      { text: '低俗或引人不适', type: 13 },
    ],
  },
  { text: '不看林晚的动态', type: 30 },
  { text: '看过类似的', type: 40 },
  { text: '举报', type: -1 },
]
/**
 * Two more than the ten rows a level shows, so the last two are cut.
 */
const many = Array.from({ length: 12 }, (_, index) => ({ text: `第${index + 1}个理由`, type: index }))

/**
 * A group whose icon is handed to its cards, with one entry that has an icon as well, and an entry
 * outside any group.
 */
const menu: UnwillEntry[] = [
  {
    text: '内容互动',
    icon: UNLIKED_ICON,
    sub_items: [
      { text: '关注该内容', desc: '有新评论时提醒我' },
      { text: '分享', icon: SHARE_ICON },
    ],
  },
  { text: '不感兴趣', icon: COMMENT_ICON, desc: '减少这类内容，也减少这个圈子和这个话题的推荐' },
]
const say = ({ text = '' }: UnwillEntry) => toast(text)

/**
 * The panel keeps its own visibility and opens through its handle, so of the three arguments just
 * the ref is used.
 */
const panel = (entries: UnwillEntry[]) => (
  <ByButton>
    {(_visible, _hide, ref) => (
      <UnwillPanel ref={ref} data={{ items: entries }} onClickItem={say} onClickComplain={() => toast('去举报')} />
    )}
  </ByButton>
)
/**
 * The limit of ten is met at the first level and, in the last sample, inside a group.
 */
const panels: Samples = {
  name: 'UnwillPanel',
  states: {
    平常: panel(items),
    十二个理由: panel(many),
    十二个理由的一组: panel([{ text: '不想看这个话题', sub_items: many }]),
  },
}

const button = { data: { unwill_v2: { items } }, onClickUnwillItem: say, onClickComplain: () => toast('去举报') }

export default [
  samplesOf(UnwillButton, { 平常: button, 新版: { ...button, isV6: true } }, { inline: true }),
  panels,
  samplesOf(UnwillList, { 平常: { data: menu, onClickItem: ({ unwill }) => say(unwill) } }),
  samplesOf(UnwillCard, {
    带箭头: { data: { text: '更多原因', desc: '写给我们' }, showArray: true, onClickItem: say },
  }),
]
