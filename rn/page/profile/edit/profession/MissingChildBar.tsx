/*
 * Draws a warning near the foot of the page that a finer industry is still to be chosen. One flag
 * decides the whole look: closable, it has longer and smaller words beside a cross; otherwise
 * shorter words stand alone in the middle. It keeps no state, so the cross only calls back, and
 * the parent takes the bar away.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  isClosable: boolean
  onClose: () => void
}

/**
 * The closable look lies over the plain one and replaces its colours, so it has to name the dark
 * ones again.
 */
const { Bar, Words, Close } = makeParts((tokens, isDark) => ({
  Bar: view(
    {
      position: 'absolute',
      right: 0,
      bottom: 92,
      left: 0,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: 36,
      paddingHorizontal: 16,
      backgroundColor: isDark ? '#3A3320' : '#FBFADB',
    },
    { closable: { justifyContent: 'space-between', backgroundColor: isDark ? '#3A3320' : '#FFFDE5' } },
  ),
  Words: text(
    { flexShrink: 1, fontSize: 14, color: isDark ? tokens['vip-text'] : '#FF9600' },
    { closable: { fontSize: 13, color: isDark ? tokens['vip-text'] : '#9E6729' } },
  ),
  Close: touchable({ padding: 8 }),
}))

/** Says why the page stays open. */
export function MissingChildBar({ isClosable, onClose }: Props) {
  const { tokens, isDark } = useTheme()
  return (
    <Bar closable={isClosable} accessibilityRole="alert">
      <Words closable={isClosable}>{isClosable ? '还未选择细分行业，请继续选择' : '还未选择细分行业'}</Words>
      {isClosable ? (
        <Close onPress={onClose} accessibilityLabel="关闭">
          <IconPicture kind="close" size={12} color={isDark ? tokens['vip-text'] : '#9E6729'} />
        </Close>
      ) : null}
    </Bar>
  )
}
