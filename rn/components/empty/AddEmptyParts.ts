import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/** For callers who name it: an empty page with a button that adds something. `BlockLoader` is the usual one. */
export const AddEmptyParts = makeParts(tokens => ({
  Wrapper: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Main: view({ flex: 1, width: '100%' }),
  AddBtn: touchable(
    {
      width: 52,
      height: 28,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 14,
      backgroundColor: tokens['common-main'],
      opacity: 0.3,
    },
    { active: { opacity: 1 } },
  ),
  AddText: text({ fontSize: 12, fontWeight: 'bold', color: tokens['common-text-white'] }),
  EmptyIMG: image({ width: 160, height: 160, marginTop: 148, alignSelf: 'center' }),
  EmptyText: text({
    marginTop: 8,
    textAlign: 'center',
    fontFamily: 'PingFangSC-Medium',
    fontSize: 15,
    fontWeight: '500',
    lineHeight: 20,
    color: tokens['common-primary'],
  }),
}))
