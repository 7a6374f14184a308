/*
 * Styles a row of pictures with a counter badge in the corner and a thin border that changes with
 * the dark flag.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/**
 * Shared by the dark patch and the box of the number, so that both stay 28 by 20.
 */
const badge = { width: 28, height: 20, borderRadius: 4 }

/** Pictures in a row, the last one with the number of those that follow. */
export const MultiImageParts = makeParts((_tokens, isDark) => ({
  MultiImageWrapper: view({ flexDirection: 'row' }),
  Mask: view({ ...badge, position: 'absolute', right: 8, bottom: 8, backgroundColor: 'rgba(0, 0, 0, 0.4)' }),
  MoreTipWrapper: view({ ...badge, alignItems: 'center', justifyContent: 'center' }),
  MoreTip: text({ fontSize: 12, fontFamily: 'PingFangSC-Regular', color: '#FFFFFF' }),
  Border: view({
    position: 'absolute',
    inset: 0,
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: isDark ? '#FFFFFF1F' : '#0000000F',
  }),
}))
