import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { PostCardStore } from '@/page/content/feed/cards/stores/PostCardStore'

interface Props {
  dataStore: Pick<PostCardStore, 'can_delete' | 'is_online_feed' | 'headerStore'>
  isV6?: boolean
  /** Asks first. */
  onDelete: () => void
}

const { Button } = makeParts(() => ({
  Button: touchable(
    {
      position: 'absolute',
      right: 10,
      zIndex: 1,
      width: 24,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
    },
    // In line with the control that stands there on the posts of others.
    { top: (top: number) => ({ top }), isV6: { right: 4, width: 30, height: 50 } },
  ),
}))

const aroundButton = { left: 8, right: 8 }

/** Deletes the member's own post, from its card's upper right corner. */
export function CardDelete({ dataStore, isV6, onDelete }: Props) {
  const { tokens } = useTheme()
  if (!dataStore.can_delete) return null
  // A post on its way has a line above its author.
  const top = (dataStore.is_online_feed ? -10 : 30) + (dataStore.headerStore.is_single_line ? 8 : 0) + (isV6 ? 3 : 0)
  return (
    <Button
      top={top}
      isV6={isV6}
      activeOpacity={0.9}
      hitSlop={aroundButton}
      pressThrottle={500}
      accessibilityLabel="删除"
      onPress={onDelete}
    >
      <IconPicture kind="bin" size={16} color={tokens['common-tertiary']} />
    </Button>
  )
}
