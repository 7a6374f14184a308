import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** Cards side by side that lead to other pages. */
export const NavCardStyles = makeParts(tokens => ({
  Card: view({ flexDirection: 'row', marginTop: scaleSize(24) }),
  NavCard: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    flex: 1,
    height: scaleSize(80),
    paddingHorizontal: scaleSize(32),
    borderRadius: scaleSize(16),
    backgroundColor: tokens['bg-card'],
  }),
  NavText: text({ flex: 1, marginLeft: scaleSize(15), fontWeight: '500', color: tokens['common-primary'] }),
  Into: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(24),
    height: scaleSize(24),
  }),
}))
