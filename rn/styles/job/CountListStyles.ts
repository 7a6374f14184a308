import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { deviceW } from '@/components/scale/base375'

/** Names with how many there are of each. */
export const CountListStyles = makeParts(tokens => ({
  Container: view({ flex: 1 }),
  Title: text({
    marginTop: 28,
    marginBottom: 16,
    fontSize: 17,
    fontWeight: '500',
    color: tokens['common-primary'],
  }),
  ItemWrapper: touchable({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 52 }),
  ItemName: text({ maxWidth: deviceW - 140, marginLeft: 3, fontSize: 15, color: tokens['common-primary'] }),
  ItemCount: text({ fontSize: 13, color: tokens['common-tertiary'] }),
  imgWrapper: view({ alignItems: 'center', justifyContent: 'flex-end', width: 50, height: 52 }),
}))
