/*
 * Supplies the white pieces that `TipBubble` puts together, with their sizes passed through `pt`.
 * The arrows and the ground share one colour, so that they look like a single shape.
 */
import { tipArrow } from '@/components/overlay/tipArrow'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { pt } from '@/components/scale/base375'

const white = '#ffffff'

/**
 * `TipsView` sets no offsets, which leaves the place to the caller's style. `OverflowWraper` may
 * shrink, so a long title wraps inside the row.
 */
export const WhiteTipParts = makeParts(() => ({
  TipsView: touchable({ position: 'absolute', flex: 1, zIndex: 9999 }),
  TipsTxtWrapper: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pt(4),
    backgroundColor: white,
  }),
  TipsText: text({
    flexShrink: 1,
    paddingVertical: pt(12),
    paddingLeft: pt(12),
    fontSize: pt(13),
    lineHeight: pt(20),
    fontFamily: 'PingFangSC-Medium',
    color: '#333333',
  }),
  TipsArrowUpView: view(tipArrow('borderBottomColor', white, pt(6))),
  TipsArrowDownView: view(tipArrow('borderTopColor', white, pt(6))),
  TipsCloseView: touchable({ padding: pt(8) }),
  OverflowWraper: view({
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    alignSelf: 'stretch',
    borderRadius: pt(4),
    backgroundColor: white,
  }),
}))
