/*
 * Styles a bar of equally wide buttons and the box that holds it at the lower edge. The box is a
 * plain style object, not a part, so that a page can hand it to a component of its own choice.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** Of the box in which the page fades away behind the bar. */
export const ButtonLinearGradientContainer = {
  position: 'absolute',
  bottom: 0,
  left: 0,
  zIndex: 11,
  alignItems: 'center',
  justifyContent: 'center',
  width: '100%',
} as const

/** Buttons side by side, which share the width. */
export const TwoButtonBarStyles = makeParts(tokens => ({
  ButtonContent: view({
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Button: touchable(
    {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      height: 44,
      borderRadius: 22,
      backgroundColor: tokens['tag-gray-bg'],
    },
    {
      primary: { backgroundColor: tokens['common-main'] },
      // The gap is set per button and comes off the shared width: on a screen 375 wide, 343 remain
      // inside the padding, and a gap of 8 leaves 167.5 for each of two buttons.
      marginLeft: (marginLeft: number) => ({ marginLeft }),
      disabled: { opacity: 0.6 },
    },
  ),
  ButtonText: text(
    { fontSize: 16, fontWeight: 'bold', color: tokens['common-primary'] },
    { primary: { color: tokens['common-text-white'] } },
  ),
}))
