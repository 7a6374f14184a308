import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/** Something has gone out, and now the member waits. */
export const WaitingBlockStyles = makeParts(tokens => ({
  ContentWrap: view({
    alignItems: 'center',
    width: '100%',
    paddingHorizontal: 32,
    paddingBottom: 32,
    backgroundColor: tokens['bg-card'],
  }),
  ImageWrap: view({ alignItems: 'center', justifyContent: 'center', width: 279, height: 147, marginBottom: 16 }),
  SucccessText: text({ fontSize: 18, fontWeight: '500', lineHeight: 26, color: tokens['common-primary'] }),
  WiatText: text({
    marginTop: 8,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'center',
    color: tokens['common-tertiary'],
  }),
}))
