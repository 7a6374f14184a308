/*
 * Draws the bottom sheet in which a member ticks friends, picks one wish and sends it. It holds no
 * state: the choices, the sending flag and the actions all come from `wishes`, which `useWishes`
 * returns. The modal is visible whenever this is mounted, so opening and closing rest on the
 * caller mounting it by `isOpen`. A press only calls an action, and the new values come back
 * through the props.
 */
import { Modal } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { ChoiceChip } from '@/components/choice/ChoiceChip'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { CloseMark } from '@/components/overlay/CloseMark'
import { makeParts } from '@/components/parts/makeParts'
import { part, scrollView, text, touchable, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { vw393 } from '@/components/scale/design750'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { useTheme } from '@/components/theme/useTheme'
import { allWishes, type BirthdayFriend } from '@/page/content/feed/pages/birthday/birthdays'
import type { Wishes } from '@/page/content/feed/pages/birthday/useWishes'

/**
 * `receivers` should be the same list that was given to `useWishes`. Sending looks up the ticked
 * keys in that list, so a friend shown here but absent there could be ticked and would get
 * nothing.
 */
interface Props {
  receivers: readonly BirthdayFriend[]
  wishes: Wishes
}

/**
 * `Mask` fills the frame and is drawn before `Panel`, so it lies beneath it and takes only the
 * presses beside the sheet. Both scroll views set `flexGrow` to 0, as a scroll view otherwise
 * grows into the free height. `Ring` has its border of 2 even when not chosen, only transparent,
 * so ticking a friend changes a colour and moves nothing.
 */
const { Frame, Mask, Panel, Title, Label, People, Person, Ring, Options, Footer, Send, SendText } = makeParts(
  tokens => ({
    Frame: view({ flex: 1, justifyContent: 'flex-end' }),
    Mask: touchable({ position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.6)' }),
    Panel: view({
      paddingTop: 16,
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      overflow: 'hidden',
      backgroundColor: tokens['bg-card'],
    }),
    Title: text({
      marginBottom: 20,
      fontSize: 17,
      lineHeight: 24,
      fontWeight: '600',
      textAlign: 'center',
      color: tokens['common-primary'],
    }),
    Label: text({
      marginHorizontal: 16,
      marginBottom: 12,
      fontSize: 14,
      lineHeight: 20,
      fontWeight: '600',
      color: tokens['common-primary'],
    }),
    People: scrollView({ flexGrow: 0, marginBottom: vw393(18), paddingHorizontal: 16 }),
    Person: touchable({ alignItems: 'center', gap: 4, marginRight: 12 }),
    Ring: view(
      { padding: 2, borderWidth: 2, borderRadius: 999, borderColor: 'transparent' },
      { chosen: { borderColor: tokens['common-blue'] } },
    ),
    Options: scrollView({ flexGrow: 0, paddingHorizontal: 16 }),
    Footer: part(AngleGradient, { paddingTop: 24, paddingHorizontal: 16, paddingBottom: PADDING_BOTTOM }),
    Send: touchable(
      {
        alignItems: 'center',
        justifyContent: 'center',
        height: 44,
        borderRadius: 22,
        backgroundColor: tokens['common-main'],
      },
      { disabled: { backgroundColor: tokens['btn-disabled-bg'] } },
    ),
    SendText: text(
      { fontSize: 16, fontWeight: '600', color: tokens['common-text-white'] },
      { faint: { color: tokens['common-tertiary'] } },
    ),
  }),
)

/**
 * The fixed width lets a long name end in an ellipsis instead of widening its column.
 */
const name = {
  width: vw393(48),
  fontSize: vw393(12),
  lineHeight: vw393(16),
  textAlign: 'center',
} as const
/**
 * A long wish is cut to one line within this width.
 */
const option = { maxWidth: 240, marginRight: 8 }
/**
 * In the dark theme the footer gets the card's colour twice, which makes the gradient a plain
 * fill.
 */
const lightFade = ['rgba(255, 255, 255, 0.3)', '#FFFFFF']

/** Sends one wish to several friends at once. */
export function WishDialog({ receivers, wishes }: Props) {
  const { tokens, isDark } = useTheme()
  // `canSend` is already false while sending, so the button needs no check of its own against a
  // second press. `close` stays usable meanwhile: it hides the sheet but does not stop the
  // sending.
  const { chosen, wish, isSending, canSend, close, toggle, setWish, send } = wishes
  // On Android the back button arrives as `onRequestClose`. The wishes offered come from all
  // receivers, not just the ticked ones, so ticking never changes the row: with options A, B for
  // one friend and B, C for another it shows A, B, C.
  return (
    <Modal visible transparent statusBarTranslucent animationType="fade" onRequestClose={close}>
      <Frame>
        <Mask accessibilityLabel="关闭弹窗" activeOpacity={1} onPress={close} />
        <Panel>
          <Title accessibilityRole="header">送生日祝福</Title>
          <CloseMark onPress={close} />
          <Label>发给谁</Label>
          <People horizontal showsHorizontalScrollIndicator={false}>
            {receivers.map(friend => (
              <Person
                key={friend.key}
                accessibilityRole="checkbox"
                aria-checked={Boolean(chosen[friend.key])}
                activeOpacity={0.85}
                onPress={() => toggle(friend.key)}
              >
                <Ring chosen={Boolean(chosen[friend.key])}>
                  <Avatar uri={friend.avatar} size="m" shape="round" />
                </Ring>
                <DrefLegacyText
                  text={plainRunText(friend.name)}
                  numberOfLines={1}
                  ellipsizeMode="tail"
                  textColor={tokens['common-primary']}
                  style={name}
                />
              </Person>
            ))}
          </People>
          <Label>以实名祝福</Label>
          <Options horizontal showsHorizontalScrollIndicator={false}>
            {allWishes(receivers).map(text => (
              <ChoiceChip
                key={text}
                isSingle
                numberOfLines={1}
                label={plainRunText(text)}
                isChosen={text === wish}
                style={option}
                onPress={() => setWish(text)}
              />
            ))}
          </Options>
          <Footer colors={isDark ? [tokens['bg-card'], tokens['bg-card']] : lightFade}>
            <Send activeOpacity={0.9} disabled={!canSend} onPress={send}>
              <SendText faint={!canSend}>{isSending ? '发送中...' : '发送'}</SendText>
            </Send>
          </Footer>
        </Panel>
      </Frame>
    </Modal>
  )
}
