/*
 * Shows `PopupMenu` with a picture or a text as its trigger, and with options that are disabled,
 * selected, too long or too many. No option has an `onSelect`, so a choice merely closes the menu
 * and the tick stays where it is.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { MenuOption } from '@/components/menu/MenuOption'
import { PopupMenu } from '@/components/menu/PopupMenu'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { samplesOf } from '@/components/sample/Samples'

const { Label } = makeParts(tokens => ({ Label: text({ fontSize: 14, color: tokens['common-secondary'] }) }))

const orders = ['最新回复', '最新发布', '最热']

/**
 * A trigger that is only a picture needs `label` for its name. The long text meets the box's
 * greatest width of 280 and is cut to one line. Thirty options come to 30 × 48 + 16 = 1456, more
 * than a phone's height, so they scroll.
 */
export default samplesOf(
  PopupMenu,
  {
    更多: {
      trigger: <IconPicture kind="more-1" size={24} color="#6E727A" />,
      label: '更多',
      children: [
        <MenuOption key="share" icon="share" text="分享" />,
        <MenuOption key="link" icon="link" text="复制链接" />,
        <MenuOption key="bin" icon="bin" text="删除" disabled />,
      ],
    },
    选中一项: {
      trigger: <Label>最新发布</Label>,
      children: orders.map(order => <MenuOption key={order} text={order} selected={order === '最新发布'} />),
    },
    长文字: {
      trigger: <Label>长文字</Label>,
      children: <MenuOption text="不再推荐来自这个公司和它所有分公司的职位" />,
    },
    放不下: {
      trigger: <Label>三十项</Label>,
      children: Array.from({ length: 30 }, (_, index) => `第 ${index + 1} 项`).map(option => (
        <MenuOption key={option} text={option} />
      )),
    },
  },
  { inline: true },
)
