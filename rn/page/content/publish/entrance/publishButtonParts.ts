import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** A page with a small button that publishes. */
export const publishButtonParts = makeParts(tokens => ({
  Main: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  PublishBtn: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 28,
    borderRadius: 14,
    backgroundColor: tokens['bg-card'],
  }),
  PublishBtnText: text({ fontSize: 12, fontWeight: '500', color: tokens['common-primary'] }),
}))
