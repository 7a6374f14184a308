/*
 * Shows the "more" icon as a button that knows nothing of the friend beside it. What a press does
 * comes from the caller: FriendRow hands in the opening of its action sheet.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * The right padding of 16 is part of the area that can be pressed. FriendRow sets the card's own
 * right padding to 0 for it.
 */
const { Row } = makeParts(() => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', height: 40, paddingLeft: 8, paddingRight: 16 }),
}))

/** What else can be done about a friend. */
export function FriendOperateButton({ onPress, style }: Props) {
  const { tokens } = useTheme()
  return (
    <Row activeOpacity={1} pressThrottle={500} accessibilityLabel="更多操作" onPress={onPress} style={style}>
      <IconPicture kind="more-1" size={16} color={tokens['common-tertiary']} />
    </Row>
  )
}
