import { Dimensions } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'

/** A panel that unfolds beneath a bar of filters. */
export const DropdownPanelParts = makeParts(tokens => ({
  wrapper: view({ position: 'absolute', top: px2dpBy393(46), right: 0, bottom: 0, left: 0, zIndex: 9 }),
  dropdown: view({
    zIndex: 8,
    width: Dimensions.get('window').width,
    borderBottomLeftRadius: px2dpBy393(12),
    borderBottomRightRadius: px2dpBy393(12),
    backgroundColor: tokens['bg-page'],
  }),
  container: view({ padding: px2dpBy393(12) }),
  circleWrapper: view({ marginBottom: px2dpBy393(14) }),
  circleTitle: text({
    marginBottom: px2dpBy393(10),
    fontSize: px2dpBy393(14),
    fontWeight: '500',
    color: tokens['common-secondary'],
  }),
  list: view({ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' }),
  overlay: touchable({ position: 'absolute', inset: 0, backgroundColor: 'black' }),
}))
