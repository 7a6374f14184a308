import { IconPicture } from '@/components/icon/IconPicture'
import { MenuOption } from '@/components/menu/MenuOption'
import { PopupMenu } from '@/components/menu/PopupMenu'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ORDER_OPTIONS, type OrderOption } from '@/page/network/list/orderOptions'

interface Props {
  rank: OrderOption
  onChange: (rank: OrderOption) => void
}

const { HeaderRight, RankText } = makeParts(tokens => ({
  HeaderRight: view({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  RankText: text({ fontSize: 12, color: tokens['common-secondary'] }),
}))

const names: Record<OrderOption, string> = {
  '': '综合排序',
  active: '活跃度',
  pass_rate: '好友通过率',
  reply_rate: '回复率',
  career_level: '职级',
}

/** By what the friends are ordered. */
export function RankChoice({ rank, onChange }: Props) {
  const { tokens } = useTheme()
  return (
    <PopupMenu
      trigger={
        <HeaderRight>
          <RankText>{names[rank]}</RankText>
          <IconPicture kind="down" size={10} color={tokens['common-secondary']} />
        </HeaderRight>
      }
    >
      {ORDER_OPTIONS.map(option => (
        <MenuOption key={option} text={names[option]} selected={option === rank} onSelect={() => onChange(option)} />
      ))}
    </PopupMenu>
  )
}
