/*
 * Shows the title of the current subscription and, where there is a choice, opens a menu from it.
 * The parent holds the choice: `onChoose` hands it the whole subscription, and the title changes
 * once it comes back as `current`.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { MenuOption } from '@/components/menu/MenuOption'
import { PopupMenu } from '@/components/menu/PopupMenu'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { handleFormatCompanysToShort } from '@/page/recruit/talent/companyGroups'

export interface NamedSubscription {
  /**
   * Marks the selected option, so the ids in one list must differ. A `current` that is not in the
   * list leaves no option selected.
   */
  id: string
  title: string
}

interface Props {
  current: NamedSubscription
  subscriptions: readonly NamedSubscription[]
  onChoose: (subscription: NamedSubscription) => void
}

/**
 * The title may shrink, so a long one is cut to one line and leaves room for the icon.
 */
const { Row, Title } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 6, paddingBottom: 12 }),
  Title: text({ flexShrink: 1, fontSize: 20, fontWeight: '600', lineHeight: 28, color: tokens['common-primary'] }),
}))

/** Which subscription is shown. A tap offers the others. */
export function SubscriptionChoice({ current, subscriptions, onChoose }: Props) {
  const { tokens } = useTheme()
  const title = <Title numberOfLines={1}>{handleFormatCompanysToShort(current.title)}</Title>
  // With none or one there is nothing to choose, so the title stands without icon or menu.
  if (subscriptions.length < 2) return <Row>{title}</Row>
  return (
    <PopupMenu
      trigger={
        <Row>
          {title}
          <IconPicture kind="down" size={12} color={tokens['common-secondary']} />
        </Row>
      }
    >
      {subscriptions.map(subscription => (
        <MenuOption
          key={subscription.id}
          text={handleFormatCompanysToShort(subscription.title)}
          selected={subscription.id === current.id}
          onSelect={() => onChoose(subscription)}
        />
      ))}
    </PopupMenu>
  )
}
