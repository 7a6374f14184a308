/*
 * Draws the centred 添加好友 heading with a thin line below it. NoteForm shows it for a mandatory
 * note, in the place of FriendRequestSentNotice.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/**
 * Sizes go through scaleSize except the border, which stays at 0.5 however the rest is scaled.
 */
const { Bar, Title } = makeParts(tokens => ({
  Bar: view({
    flexDirection: 'row',
    justifyContent: 'center',
    marginBottom: scaleSize(52),
    paddingTop: scaleSize(32),
    paddingBottom: scaleSize(24),
    borderBottomWidth: 0.5,
    borderBottomColor: tokens['common-border'],
  }),
  Title: text({
    height: scaleSize(40),
    fontSize: scaleSize(36),
    lineHeight: scaleSize(40),
    fontWeight: '500',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
}))

/** Heads the note page while the friend request waits for its note. */
export const AddFriendSectionTitle = () => (
  <Bar>
    <Title>添加好友</Title>
  </Bar>
)
