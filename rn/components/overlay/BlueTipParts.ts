/*
 * Holds the styled parts of a blue tip: its box, its text, the arrows and the cross that closes
 * it.
 */
import { tipArrow } from '@/components/overlay/tipArrow'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/**
 * Shared by the boxes and the arrows, which must match to look like one shape.
 */
const blue = 'rgba(51, 117, 255, 1)'

/**
 * Takes no theme tokens, so the tip looks the same in light and dark. An arrow gets its colour on
 * the border opposite to where it points.
 */
export const BlueTipParts = makeParts(() => ({
  TipsView: touchable({ position: 'absolute', flex: 1, zIndex: 9999 }),
  TipsTxtWrapper: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: blue,
  }),
  TipsText: text({
    flexShrink: 1,
    paddingVertical: 12,
    paddingLeft: 12,
    paddingRight: 0,
    fontSize: 13,
    lineHeight: 20,
    fontFamily: 'PingFangSC-Medium',
    color: 'white',
  }),
  TipsArrowUpView: view(tipArrow('borderBottomColor', blue)),
  TipsArrowDownView: view(tipArrow('borderTopColor', blue)),
  TipsArrowLeftView: view(tipArrow('borderRightColor', blue)),
  TipsCloseView: touchable({ padding: 12 }),
  TipsCloseIcon: image({ width: 8, height: 8 }),
  OverflowWraper: view({
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    alignSelf: 'stretch',
    borderRadius: 4,
    backgroundColor: blue,
  }),
}))
