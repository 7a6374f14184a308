/*
 * Draws the round button of a card with a shared top margin. It turns gray only when the row asks
 * for a weak button and the icon is 'add-friend'; other buttons stay blue.
 */
import { Button } from '@/components/button/Button'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'

interface Props {
  children: string
  onClick?: () => void
  icon?: 'add-friend'
}

export const besideName = { marginTop: 14 }

/** At the right end of a card. */
export function CardActionButton({ children, onClick, icon }: Props) {
  const isWeak = useContactCard().isWeakAddFriendButton && icon === 'add-friend'
  return (
    <Button
      type={isWeak ? 'button_s_exact_gray_round' : 'button_s_exact_blue_round'}
      icon={icon}
      onClick={onClick}
      style={besideName}
    >
      {children}
    </Button>
  )
}
