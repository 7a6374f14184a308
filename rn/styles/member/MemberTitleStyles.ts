import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'
import { memberColor } from '@/styles/member/memberColor'

/** The title of a section about memberships, between a golden bar and a tag. */
export const MemberTitleStyles = makeParts((tokens, isDark) => ({
  TitleContainer: view({ flexDirection: 'row', alignItems: 'center', marginTop: vwv(56) }),
  TitleBorder: view({
    width: vwv(6),
    height: vwv(26),
    marginRight: vwv(12),
    backgroundColor: memberColor.champagne,
  }),
  TitleText: text({ flexShrink: 1, fontSize: vwv(32), color: isDark ? tokens['common-primary'] : color.gray_900 }),
  TitleTag: text({
    height: vwv(30),
    marginLeft: vwv(8),
    paddingHorizontal: vwv(8),
    borderRadius: vwv(6),
    overflow: 'hidden',
    fontSize: vwv(20),
    lineHeight: vwv(30),
    color: memberColor.gold,
    backgroundColor: memberColor.cream,
  }),
}))
