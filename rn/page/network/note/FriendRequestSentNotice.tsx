/*
 * Draws a check mark beside 申请已发送, centred above a thin line. NoteForm shows it when the note is
 * not mandatory, because the request is then already out and the note merely follows it.
 */
import { Image } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { square } from '@/components/scale/square'
import sent from '@/resource/kit/choice/checked.png'

const { Row, Title } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: scaleSize(32),
    paddingTop: scaleSize(80),
    paddingBottom: scaleSize(36),
    borderBottomWidth: 0.5,
    borderBottomColor: tokens['common-border'],
  }),
  Title: text({
    height: scaleSize(50),
    fontSize: scaleSize(36),
    lineHeight: scaleSize(50),
    fontWeight: '500',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
}))

/**
 * Built once when the module loads, so the icon gets the same array on each render, with sizes
 * scaled at that moment.
 */
const iconStyle = [square(scaleSize(40)), { marginRight: scaleSize(12) }]

/** Heads the note page once the friend request is on its way. */
export default function FriendRequestSentNotice() {
  return (
    <Row>
      <Image source={sent} style={iconStyle} />
      <Title>申请已发送</Title>
    </Row>
  )
}
