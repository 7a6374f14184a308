import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'

/** A page of friends who can be invited. */
export const InviteListStyles = makeParts(tokens => ({
  Container: view({ flex: 1, paddingBottom: calcPaddingBottom(), backgroundColor: tokens['bg-card'] }),
  InviteTip: view({ alignItems: 'center', justifyContent: 'center', height: 95, paddingHorizontal: 24 }),
  InviteTipContent: text({ fontSize: 14, lineHeight: 20, textAlign: 'center', color: tokens['common-primary'] }),
  InviteButton: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 28,
    borderRadius: 14,
    backgroundColor: tokens['common-main'],
  }),
  InviteName: text({ fontSize: 16, fontWeight: 'bold', lineHeight: 22, color: tokens['common-primary'] }),
  InvitePosition: text({ marginTop: 2, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))
