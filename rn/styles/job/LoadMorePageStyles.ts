/*
 * Styles a page whose list starts below an overlying title bar. The wrapper makes room for that
 * bar through its top padding, and the grey of the loading text depends on the theme.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { calcBarHeight } from '@/components/scale/design750'

const titleBar = 44
const line = 1

/** A page under a title bar that lies over it, with a list that loads more at a tap. */
export const LoadMorePageStyles = makeParts((tokens, isDark) => {
  const grey = isDark ? tokens['common-secondary'] : '#7884A0'
  // With a bar height of 20 the top padding is 44 + 1 + 20 = 65. The hide variant drops it to 0
  // for 1, '1' or true, as Number turns each of them into 1.
  return {
    Wrap: view(
      { flex: 1, paddingTop: titleBar + line + calcBarHeight(), backgroundColor: tokens['bg-card'] },
      { hide: (hide: unknown) => (Number(hide) === 1 ? { paddingTop: 0 } : {}) },
    ),
    lineView: view({ height: 0.5, backgroundColor: isDark ? tokens['common-border'] : '#F2F6F7' }),
    LoadMore: touchable({ backgroundColor: tokens['bg-card'] }),
    LoadMoreContent: view({
      alignItems: 'center',
      justifyContent: 'center',
      height: 44,
      backgroundColor: tokens['bg-card'],
    }),
    LoadMoreText: text({ paddingRight: 5, fontSize: 14, color: grey }),
    TitleRight: text({
      position: 'absolute',
      right: 10,
      padding: 10,
      fontSize: 15,
      color: tokens['common-primary'],
    }),
  }
})
