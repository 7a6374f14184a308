import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'

/** What a page shows in the place of its content. */
export const PageStateParts = makeParts(tokens => ({
  btn: touchable({
    width: 128,
    height: 44,
    marginTop: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '#383A4C',
  }),
  btnText: text({ fontFamily: 'PingFangSC-Medium', fontSize: 14, fontWeight: 'bold', color: '#FFFFFF' }),
  blockerImage: image({ width: 160, height: 160, marginTop: 96, marginBottom: 8 }),
  loadErrorTitle: text({
    marginBottom: 4,
    textAlign: 'center',
    fontSize: 15,
    fontWeight: 'bold',
    lineHeight: 20,
    color: tokens['common-primary'],
  }),
  loadErrorDesc: text({ textAlign: 'center', fontSize: 13, fontWeight: '500', color: tokens['common-tertiary'] }),
  emptyText: text({
    textAlign: 'center',
    fontSize: 15,
    fontWeight: '500',
    lineHeight: 18,
    color: tokens['common-primary'],
  }),
}))
