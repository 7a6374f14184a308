import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'

/** A row of tabs that ends in the way to all of them. */
export const MoreTabRowStyles = makeParts(tokens => ({
  TabContainer: view({
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: px2dpBy393(3),
    backgroundColor: tokens['bg-page'],
  }),
  MoreTag: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: px2dpBy393(72),
    height: px2dpBy393(47),
    backgroundColor: tokens['bg-page'],
  }),
  MoreTagText: text({
    fontFamily: 'PingFangSC-Regular',
    fontSize: px2dpBy393(12),
    fontWeight: '400',
    color: tokens['common-primary'],
  }),
}))
