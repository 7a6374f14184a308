import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'

/** A card with a title, a tip and a picture. */
export const CardDialogParts = makeParts(tokens => ({
  Content: view({ alignItems: 'center', paddingVertical: 32, borderRadius: 16, backgroundColor: tokens['bg-card'] }),
  DialogTitle: text({
    fontFamily: 'PingFangSC-Medium',
    fontSize: 18,
    lineHeight: 26,
    fontWeight: '500',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  DialogTip: text({
    marginTop: 7,
    fontFamily: 'PingFangSC-Regular',
    fontSize: 15,
    lineHeight: 20,
    fontWeight: 'normal',
    textAlign: 'center',
    color: tokens['common-tertiary'],
  }),
  DialogImage: image({ width: 132, height: 132, marginTop: 4, marginBottom: 9 }),
}))
