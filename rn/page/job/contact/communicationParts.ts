import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** What stands between the talks of a list. */
export const { OtherTitle, BottomBlock, BottomBar, AnonymousTitle, AnonymousWords, CloseButton } = makeParts(
  (tokens, isDark) => ({
    OtherTitle: text({ height: 34, marginLeft: 8, fontSize: 14, lineHeight: 34, color: tokens['common-primary'] }),
    BottomBlock: view({
      height: 62,
      marginHorizontal: -8,
      paddingTop: 12,
      backgroundColor: isDark ? tokens['bg-page'] : '#F4F5FA',
    }),
    BottomBar: text({
      height: 50,
      fontSize: 12,
      lineHeight: 50,
      textAlign: 'center',
      color: tokens['common-secondary'],
      backgroundColor: tokens['bg-card'],
    }),
    AnonymousTitle: view({
      flexDirection: 'row',
      alignItems: 'center',
      height: 50,
      paddingHorizontal: 8,
      backgroundColor: tokens['bg-card'],
    }),
    AnonymousWords: text({ flex: 1, marginLeft: 8, fontSize: 14, color: tokens['common-primary'] }),
    CloseButton: touchable({}),
  }),
)
