/*
 * Draws a button fixed to the bottom of its parent, over a fading ground, and welcomes all new
 * people with one press. The press goes through useSending and openAfterAsking before welcome
 * runs; welcome then asks the server, records the click and shows a toast. A refusal by the server
 * is treated as an answer with a text of its own, while a request without any answer ends
 * silently.
 */
import { iconPictures } from '@/components/icon/iconPictures'
import { LoadingIcon } from '@/components/loader/LoadingIcon'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, touchable, view } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { isIOS } from '@/core/device/isIOS'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import { ping } from '@/core/tracking/ping'
import { batchWelcome } from '@/page/network/guide/expNewApi'
import clap from '@/resource/network/guide/clap.png'

interface Props {
  /** The tracking event of the list; without one nothing is recorded. */
  event_name?: string
  /**
   * Spread last into the event, so a key such as action in here replaces the button's own value.
   */
  ping_params?: object
}

/**
 * Every field is optional, because a failed request that carries an err_body is passed along in
 * this type too.
 */
interface Answer extends Partial<Awaited<ReturnType<typeof batchWelcome>>> {
  err_body?: { err_msg?: string; msg?: string }
}

/**
 * The container takes no touches itself; its children still do.
 */
const { Container, LinearBG, Main, Button, ClapIcon, BtnText } = makeParts((tokens, isDark) => ({
  Container: view({ position: 'absolute', right: 0, bottom: 0, left: 0, zIndex: 100, pointerEvents: 'box-none' }),
  LinearBG: part(AngleGradient, { width: '100%' }),
  Main: view({
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 16,
    paddingHorizontal: 16,
    paddingBottom: calcPaddingBottom(),
  }),
  Button: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: 229,
    height: 44,
    borderRadius: 22,
    backgroundColor: isDark ? tokens['common-main'] : '#1963ff',
  }),
  ClapIcon: image({ width: 20, height: 20, marginRight: 4 }),
  BtnText: text({ fontSize: 14, lineHeight: 20, fontWeight: isIOS() ? '600' : 'bold', color: '#ffffff' }),
}))

/**
 * Same size and margin as ClapIcon, so the words stay in place when the spinner takes over.
 */
const inPlaceOfClap = { width: 20, height: 20, marginRight: 4 }

/**
 * One stop for each of the four colours, in both themes. The ground fades in over the first 16% of
 * the gradient and stays solid from there to the end.
 */
const stops = [0, 0.16, 0.16, 1]
const solid = '#FFFFFF'
const lightFade = ['rgba(255, 255, 255, 0.3)', solid, solid, solid]

/** What the server says to a welcome, its refusal too. Without an answer there is nothing to say. */
const askToWelcome = (): Promise<Answer | undefined> =>
  batchWelcome().catch((error: RequestError) => (error.err_body ? (error as Answer) : undefined))

/** Greets all new people of a list at once. */
export function WelcomeNewFriendsButton({ event_name, ping_params = {} }: Props) {
  const { tokens, isDark } = useTheme()
  const welcome = async () => {
    const answer = await askToWelcome()
    // Neither an event nor a toast follows when no answer came.
    if (!answer) return
    const { result, success_uids = [], err_body } = answer
    // Recorded before the result is looked at, so refused welcomes count as clicks as well.
    if (event_name) ping({ event_name, action: 'click', click_type: 'welcome', ...ping_params })
    // The first filled text wins: err_msg, then msg of the error body, then whatever err_to_msg
    // finds in the answer, and last the fixed sentence. On success three ids give 已成功欢迎3个新人, and
    // an empty list means that everybody had been welcomed before.
    if (result !== 'ok') toast(err_to_msg(err_body?.err_msg || err_body?.msg || answer, '请求失败，请稍后重试'))
    else toast(success_uids.length > 0 ? `已成功欢迎${success_uids.length}个新人` : '你已欢迎过所有新人')
  }
  // The words that it brings are to be read before a further tap counts.
  const { isSending, send } = useSending(() => openAfterAsking('welcome', welcome))
  // In the dark theme the ground fades into the colour of the page instead of white.
  const card = tokens['bg-card']
  return (
    <Container>
      <LinearBG colors={isDark ? ['transparent', card, card, card] : lightFade} locations={stops}>
        <Main>
          <Button aria-busy={isSending} onPress={send}>
            {isSending ? (
              <LoadingIcon source={iconPictures.loading} tintColor="#ffffff" style={inPlaceOfClap} />
            ) : (
              <ClapIcon source={clap} />
            )}
            <BtnText>一键欢迎新朋友</BtnText>
          </Button>
        </Main>
      </LinearBG>
    </Container>
  )
}
