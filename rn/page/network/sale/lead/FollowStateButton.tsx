import type { StyleProp, ViewStyle } from 'react-native'
import { Button } from '@/components/button/Button'
import type { ButtonType } from '@/components/button/ButtonType'
import { handleButtonColor } from '@/page/member/handleButtonColor'

interface Props {
  is_follow?: boolean
  title?: string
  mui_type?: ButtonType
  mui_style?: StyleProp<ViewStyle>
  /** The answer is on its way. */
  sending?: boolean
  onClick?: () => void
}

/** Blue for what can be done, grey once it is. Nothing without a title. */
export const FollowStateButton = ({
  is_follow,
  title,
  mui_type = 'button_xs_fixed_blue_round',
  mui_style,
  sending,
  onClick,
}: Props) =>
  title ? (
    <Button type={handleButtonColor(mui_type, is_follow)} style={mui_style} sending={sending} onClick={onClick}>
      {title}
    </Button>
  ) : null
