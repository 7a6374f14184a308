import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { memberColor } from '@/styles/member/memberColor'

/** A row with something to claim or to send in: a picture and its words, and the button at the other end. */
export const SubmitCardStyles = makeParts((tokens, isDark) => ({
  Main: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: vwv(24),
  }),
  LeftContainer: view({ flex: 1, flexDirection: 'row', alignItems: 'center' }),
  Icon: netImage({ width: vwv(76), height: vwv(76) }),
  ContentWrap: view({ flex: 1, marginLeft: vwv(24) }),
  Title: text({
    marginBottom: vwv(16),
    fontSize: vwv(28),
    fontWeight: '500',
    color: isDark ? tokens['common-primary'] : '#000',
  }),
  Line: text({ fontSize: vwv(24), color: isDark ? tokens['common-secondary'] : 'rgb(110, 114, 122)' }),
  SubmitBtn: text({
    paddingHorizontal: vwv(28),
    borderRadius: vwv(28),
    overflow: 'hidden',
    fontSize: vwv(24),
    lineHeight: vwv(56),
    color: memberColor.brown,
    backgroundColor: memberColor.champagne,
  }),
}))
