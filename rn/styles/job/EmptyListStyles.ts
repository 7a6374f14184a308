import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'

/** A white list without rows. */
export const EmptyListStyles = makeParts(tokens => ({
  ListWrapper: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Main: view({ alignItems: 'center', justifyContent: 'center', width: '100%', height: px2dpBy393(280) }),
  IMG: image({ width: px2dpBy393(160), height: px2dpBy393(160) }),
  Desc: text({
    marginTop: px2dpBy393(8),
    fontSize: 15,
    fontWeight: '500',
    lineHeight: 20,
    color: tokens['common-primary'],
  }),
}))
