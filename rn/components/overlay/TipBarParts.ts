import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'

/** A tip as one line of the page. */
export const TipBarParts = makeParts(tokens => ({
  Main: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    marginBottom: 12,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Icon: image({ width: 20, height: 20, marginRight: 1, marginBottom: 1 }),
  Text: text({
    flex: 1,
    fontSize: 12,
    lineHeight: 16,
    fontWeight: 'normal',
    fontFamily: 'PingFang SC',
    color: tokens['common-primary'],
  }),
  Close: image({ width: 12, height: 12, marginLeft: 14 }),
}))
