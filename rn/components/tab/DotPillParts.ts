import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { activePillGround, pillGround } from '@/components/tab/pillGround'

/** Pills with a red dot for what is new. */
export const DotPillParts = makeParts((tokens, isDark) => ({
  TabItem: touchable({ marginRight: 8 }),
  TabButton: view(
    {
      position: 'relative',
      alignItems: 'center',
      justifyContent: 'center',
      minWidth: 56,
      height: 28,
      paddingHorizontal: 16,
      borderRadius: 16,
      backgroundColor: pillGround(tokens),
    },
    { is_active: { backgroundColor: activePillGround(tokens) } },
  ),
  TabText: text(
    { fontSize: 12, color: tokens['common-primary'] },
    { is_active: { color: isDark ? tokens['common-blue'] : '#1963FF' } },
  ),
  RedDot: view({
    position: 'absolute',
    top: 0,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: '#ff001f',
  }),
}))
