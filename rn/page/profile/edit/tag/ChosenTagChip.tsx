/*
 * Draws one chosen tag as a pill whose whole surface, not just the cross, hands the name back to
 * the parent, which keeps the list.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

/**
 * The radius is half the height, 15 of 30, so the ends are round. The name may shrink, so a long
 * one is cut before the cross is.
 */
const { Chip, Name } = makeParts(tokens => ({
  Chip: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: tokens['tag-selected-bg'],
  }),
  Name: text({ flexShrink: 1, fontSize: 13, color: tokens['common-blue'] }),
}))

/** A chosen tag. A tap takes it away. */
export const ChosenTagChip = ({ name, onRemove }: { name: string; onRemove: (name: string) => void }) => (
  <Chip activeOpacity={1} accessibilityLabel={`移除${name}`} onPress={() => onRemove(name)}>
    <Name numberOfLines={1}>{name}</Name>
    <IconPicture kind="close" size={8} color={useTheme().tokens['common-blue']} />
  </Chip>
)
