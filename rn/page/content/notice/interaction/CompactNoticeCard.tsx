/*
 * Draws a notice row narrowed for a place within a card: a window 390 wide leaves the words 210.
 * Only `cardStyle` stands before the spread, so a caller can replace it but not the settings after
 * it.
 */
import { Dimensions } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import {
  InteractionNoticeItem,
  type InteractionNoticeItemProps,
} from '@/page/content/notice/interaction/InteractionNoticeItem'

const clear = { backgroundColor: 'transparent' }

/** A received notice inside another card. */
export function CompactNoticeCard(props: InteractionNoticeItemProps) {
  const { tokens } = useTheme()
  return (
    <InteractionNoticeItem
      cardStyle={clear}
      {...props}
      ignoreDefaultPing
      contentWidth={Dimensions.get('window').width - 148 - 32}
      listTab="received"
      hideReplayText
      bgColor={tokens['bg-page']}
    />
  )
}
