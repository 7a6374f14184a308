/*
 * Draws a small button with a fixed label. One disabled flag goes to both the key and its label,
 * so that their looks change together, and hitSlop lets touches count up to 8 beyond the edge.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'

interface Props {
  disabled?: boolean
  onPress?: () => void
}

/**
 * The disabled opacity covers the label too: its colour of 0.2 alpha ends up at about 0.14 on
 * screen.
 */
const { Key, Label } = makeParts(() => ({
  Key: touchable(
    {
      width: px2dpBy393(52),
      height: px2dpBy393(28),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: px2dpBy393(22),
      backgroundColor: '#1963FF',
    },
    { disabled: { opacity: 0.7, backgroundColor: '#E5E5F5' } },
  ),
  Label: text(
    { fontSize: px2dpBy393(12), fontWeight: 'bold', color: '#FFFFFF' },
    { disabled: { color: 'rgba(21, 22, 31, 0.2)' } },
  ),
}))

/** Ends a choice, in a title bar. */
export const DoneButton = ({ disabled = false, onPress }: Props) => (
  <Key disabled={disabled} hitSlop={8} onPress={onPress}>
    <Label disabled={disabled}>完成</Label>
  </Key>
)
