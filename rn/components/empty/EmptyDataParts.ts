import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'

/** For callers who name it: a picture in the middle, and a line of text beneath it. `BlockLoader` is the usual one. */
export const EmptyDataParts = makeParts(tokens => ({
  Main: view({ width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' }),
  IMG: image({ width: 160, height: 160 }),
  Desc: text({
    marginTop: 8,
    paddingHorizontal: 32,
    textAlign: 'center',
    fontFamily: 'PingFang SC',
    fontSize: 15,
    fontWeight: '500',
    lineHeight: 20,
    color: tokens['common-primary'],
  }),
}))
