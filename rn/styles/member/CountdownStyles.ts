import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { scaleSize, vwv } from '@/components/scale/design750'

/** What is left of an offer, each number on a yellow square. */
export const CountdownStyles = makeParts((tokens, isDark) => ({
  Main: view({ flexDirection: 'row', alignItems: 'center', marginLeft: -vwv(8) }),
  Icon: netImage({ flexShrink: 0, width: vwv(36), height: vwv(36), marginRight: vwv(8) }),
  Title: text({
    marginRight: vwv(8),
    fontSize: vwv(28),
    fontWeight: '500',
    color: isDark ? tokens['common-primary'] : '#15161f',
  }),
  PostTitle: text({
    marginLeft: vwv(8),
    fontSize: vwv(28),
    fontWeight: '500',
    color: isDark ? tokens['common-primary'] : '#15161f',
  }),
  TimeItemWrap: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(50),
    height: scaleSize(50),
    marginHorizontal: vwv(8),
    borderRadius: 4,
    backgroundColor: '#ffd587',
  }),
  TimeItem: text({ fontSize: scaleSize(32), fontWeight: 'bold', color: '#15161f' }),
  TimeItemDividerWrap: view({ alignItems: 'center', justifyContent: 'center', height: vwv(50) }),
  TimeItemDivider: text({
    top: -vwv(2),
    fontSize: vwv(32),
    fontWeight: 'bold',
    color: isDark ? tokens['common-primary'] : '#15161f',
  }),
}))
