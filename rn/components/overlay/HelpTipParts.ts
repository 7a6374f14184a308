/*
 * Builds the styled pieces of a tip, whose offsets and icon sizes go through `scaleSize`, while
 * the text's font size and paddings are plain numbers that do not.
 */
import { tipArrow } from '@/components/overlay/tipArrow'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/**
 * Shared by the box and its arrow, so that the two look like one shape.
 */
const blue = 'rgba(51, 117, 255, 1)'

/** A blue tip with a question mark beside its text. Its place is given in lengths of the 750-wide drawing. */
export const HelpTipParts = makeParts(() => ({
  TipsView: view(
    { position: 'absolute', flex: 1, alignItems: 'flex-end', zIndex: 9999 },
    {
      // Takes the unscaled length; a caller that scales it first would have it scaled twice.
      right: (right: number) => ({ right: scaleSize(right) }),
      top: (top: number) => ({ top: scaleSize(top) }),
    },
  ),
  TipsTxtWrapper: view({
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 4,
    backgroundColor: blue,
  }),
  TipsText: text({
    flexShrink: 1,
    paddingVertical: 12,
    paddingLeft: 12,
    fontSize: 13,
    lineHeight: 20,
    color: 'white',
  }),
  TipsArrowView: view(tipArrow('borderBottomColor', blue), {
    // Sets a right margin in spite of its name: in a parent that aligns to the right end, as
    // `TipsView` does, a larger number moves the arrow further left.
    arrowLeft: (arrowLeft: number) => ({ marginRight: scaleSize(arrowLeft) }),
  }),
  TipsCloseView: touchable({ padding: scaleSize(24) }),
  TipsCloseIcon: image({ width: scaleSize(16), height: scaleSize(16) }),
  TipsHelpView: touchable({ paddingHorizontal: scaleSize(6) }),
  TipsHelpIcon: image({ width: scaleSize(28), height: scaleSize(28) }),
}))
