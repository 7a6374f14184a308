/*
 * Draws a small pill that marks a person as locked, with the given words or, lacking them, a lock
 * picture.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

interface Props {
  /**
   * Anything but `lock` draws nothing.
   */
  type?: string
  /**
   * May be absent. A missing or empty `text` gives the picture, which then carries 已锁定 as its
   * spoken label.
   */
  config?: ContactCardData['lock_style']
}

/**
 * Shared by words and picture, so both forms match.
 */
const brown = '#573300'

const { Badge, Label } = makeParts(() => ({
  Badge: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 44,
    height: 28,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: '#edcd9f',
  }),
  Label: text({ fontSize: 12, fontWeight: '600', color: brown }),
}))

/** Says that a person is locked. A tap is one on the card. */
export const LockStyleBadge = ({ type, config: { text: label } = {} }: Props) =>
  type === 'lock' ? (
    <Badge accessibilityRole={label ? undefined : 'image'} accessibilityLabel={label ? undefined : '已锁定'}>
      {label ? <Label>{label}</Label> : <IconPicture kind="lock" size={16} color={brown} />}
    </Badge>
  ) : null
