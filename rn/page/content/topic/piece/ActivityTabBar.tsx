/*
 * Draws an info icon and a label as one pressable row, leaving the navigation to the caller.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  actionText?: string
  /**
   * The component has no destination of its own, so without this a press does nothing.
   */
  handlePress?: () => void
}

const { Link, Label } = makeParts(tokens => ({
  Link: touchable({ flexDirection: 'row', alignItems: 'center' }),
  Label: text({ marginLeft: 4, fontSize: 14, color: tokens['common-secondary'] }),
}))

/** Leads to the details of a campaign, at the end of a tab bar. */
export const ActivityTabBar = ({ actionText = '活动详情', handlePress }: Props) => (
  <Link accessibilityRole="link" activeOpacity={0.7} hitSlop={10} onPress={handlePress}>
    <IconPicture kind="info" size={16} color={useTheme().tokens['common-secondary']} />
    <Label>{actionText}</Label>
  </Link>
)

/**
 * The same component under a second export, so both styles of import get it.
 */
export default ActivityTabBar
