import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** A white pill as wide as its label, with a badge over its corner. */
export const PinnedButtonStyles = makeParts(() => ({
  PinnedButton: view({
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minWidth: scaleSize(160),
    height: scaleSize(56),
    paddingLeft: scaleSize(24),
    paddingRight: scaleSize(32),
    borderRadius: scaleSize(28),
    backgroundColor: color.gray_000,
  }),
  LeftIcon: image({ width: scaleSize(24), height: scaleSize(24), marginRight: scaleSize(8) }),
  PinnedText: text({ fontSize: scaleSize(24), fontWeight: '600', color: color.gray_900 }),
  TopRightIcon: image({
    position: 'absolute',
    top: scaleSize(-22),
    right: scaleSize(-10),
    width: scaleSize(36),
    height: scaleSize(44),
  }),
}))
