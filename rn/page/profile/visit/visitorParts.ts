/*
 * Defines the styled parts for the time and the button at the side of a visitor's card. Fixed
 * sizes go through scaleSize, and the time takes its colour from the theme's tokens in the dark
 * and from the palette otherwise. The button and its label have no colour of their own: callers
 * pass it by bgColor and textColor. The fontSize variant scales its argument, so it takes an
 * unscaled design size.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { COLORS } from '@/styles/profile/ActionButtonPaletteStyles'

/**
 * Passed on so that callers can take the button's colours and its parts from one module.
 */
export { COLORS }

/** The right column of a visitor's card. */
export const { ActionContainer, VisitTimeContainer, VisitTime, ActionButton, ActionButtonText } = makeParts(
  (tokens, isDark) => ({
    ActionContainer: view({
      alignItems: 'flex-end',
      minWidth: scaleSize(140),
      marginTop: scaleSize(20),
      marginLeft: scaleSize(16),
    }),
    VisitTimeContainer: view({ flexDirection: 'row', alignItems: 'center', marginBottom: scaleSize(12) }),
    VisitTime: text({
      fontSize: scaleSize(24),
      lineHeight: scaleSize(32),
      color: isDark ? tokens['common-tertiary'] : COLORS.textTertiary,
    }),
    ActionButton: touchable(
      {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        minWidth: scaleSize(128),
        paddingHorizontal: scaleSize(20),
        paddingVertical: scaleSize(10),
        borderRadius: scaleSize(28),
      },
      { bgColor: (backgroundColor: string) => ({ backgroundColor }) },
    ),
    ActionButtonText: text(
      { fontSize: scaleSize(26), fontWeight: '500' },
      { fontSize: (size: number) => ({ fontSize: scaleSize(size) }), textColor: (color: string) => ({ color }) },
    ),
  }),
)
