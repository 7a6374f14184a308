import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, text, touchable, view } from '@/components/parts/Part'

/** A message with an icon, its buttons below it, and a cross to close it. */
export const MessagePanelStyles = makeParts((tokens, isDark) => ({
  container: view({ paddingVertical: 36 }),
  message: text({
    maxWidth: 324,
    fontSize: 18,
    lineHeight: 25,
    flexWrap: 'wrap',
    textAlign: 'center',
    color: isDark ? tokens['common-primary'] : '#222',
  }),
  buttonWrap: view({ alignItems: 'center', justifyContent: 'center', marginTop: 18 }),
  icon: netImage({ marginRight: 2, top: 3 }, { size: (side: number) => ({ width: side, height: side }) }),
  bottomBorder: view(
    { position: 'absolute', right: 0, bottom: 0, left: 0, height: 0.5, backgroundColor: 'rgba(157, 166, 191, 0.19)' },
    { color: (backgroundColor: string) => ({ backgroundColor }) },
  ),
  messageContainer: view({ flexDirection: 'row', justifyContent: 'center', marginHorizontal: 10 }),
  closerImage: image({ width: 10, height: 10 }),
  closer: touchable({ position: 'absolute', top: 16, right: 16 }),
}))
