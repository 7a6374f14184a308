import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** The colours of people in lists. */
export const COLORS = {
  buttonBlue: '#1963FF',
  cardBg: '#fff',
  textPrimary: '#15161F',
  textSecondary: '#595b6e',
  textTertiary: '#999',
}

/** A small pill with one action, in a slot of fixed width, and the row of icons that can stand in its place. */
export const ActionButtonPaletteStyles = makeParts(() => ({
  ActionButtonWrapper: view({ alignItems: 'center', width: scaleSize(152) }),
  ActionButton: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      height: scaleSize(56),
      paddingHorizontal: scaleSize(14),
      borderRadius: scaleSize(28),
      overflow: 'hidden',
    },
    { bgColor: (backgroundColor: string) => ({ backgroundColor }) },
  ),
  ActionButtonText: text({ fontSize: scaleSize(24), fontWeight: '600' }, { textColor: (color: string) => ({ color }) }),
  ExperimentButtonContainer: view({ flexDirection: 'row', alignItems: 'center' }),
  ExperimentIconButton: touchable({ marginRight: scaleSize(16) }),
  ExperimentIcon: image({ width: scaleSize(56), height: scaleSize(56) }),
  CheckButtonIcon: image({ width: scaleSize(32), height: scaleSize(32), marginRight: scaleSize(8) }),
}))
