/*
 * Builds the small styled parts that show job wishes as short text and tags, with colours taken
 * from the theme. The parts hold no data or state; `HuntingPreferenceSummary`, for one, puts the
 * wrapper and two of the texts together into a list row.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'

/** Short words on what a member looks for. */
export const HuntingInfoStyles = makeParts((tokens, isDark) => {
  // The fixed near-black would hardly show on a dark ground, so dark mode takes the primary text
  // colour of the theme.
  const dark = isDark ? tokens['common-primary'] : '#15161F'
  return {
    WrapperHunttingInfo: view({ marginTop: 28, marginHorizontal: 12 }),
    HunttingNameText: text({ fontSize: 12, color: dark }),
    MainInfoText: text({ marginTop: 8, fontSize: 14, fontWeight: 'bold', color: dark }),
    OneLine: view({ flexDirection: 'row', flexWrap: 'wrap', marginTop: 6 }),
    TagHuntingView: view(
      {
        justifyContent: 'center',
        height: 24,
        paddingHorizontal: 8,
        borderRadius: 4,
        backgroundColor: isDark ? tokens['common-blue-bg'] : 'rgba(0, 82, 255, 0.1)',
      },
      { normal: { backgroundColor: tokens['tag-gray-bg'] } },
    ),
    TagHunting: text(
      { fontSize: 12, color: tokens['common-blue'] },
      { normal: { color: isDark ? tokens['common-secondary'] : '#6E727A' } },
    ),
    TagWithIcon: image({ width: 12, height: 12, marginRight: 4 }),
  }
})
