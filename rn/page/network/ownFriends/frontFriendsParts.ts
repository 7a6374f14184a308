import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/** The block of the friends whom many want to know. */
export const frontFriendsParts = makeParts((tokens, isDark) => ({
  Container: touchable({ backgroundColor: isDark ? '#2B241D' : '#FFF1DF' }),
  TitleWrap: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    marginTop: 12,
    marginBottom: 40,
    paddingHorizontal: 16,
  }),
  TitleText: text({ flexShrink: 1, fontSize: 13, color: isDark ? '#D9B48C' : '#7A4A1E' }),
  TitleTextBold: text({ fontWeight: '600', color: isDark ? '#FF9F45' : '#B34700' }),
  /** They stand in the room below the title. */
  Decorations: view({ position: 'absolute', top: -30, left: 8, right: 8, flexDirection: 'row' }),
  Decoration: image({ width: 20, height: 20 }, { isHigh: { top: -4 } }),
  FriendList: view({
    flexDirection: 'row',
    paddingVertical: 16,
    paddingHorizontal: 8,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Friend: view({ width: '20%', alignItems: 'center', gap: 6, paddingHorizontal: 4 }),
  Name: text({ fontSize: 12, lineHeight: 16, color: tokens['common-primary'] }),
}))
