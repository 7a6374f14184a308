/*
 * Draws a linked row with a count of colleagues and records when it is shown and tapped. Both
 * records pass through one function, which does nothing without an event name. The link is given
 * the address itself, while the press handler only records.
 */
import { useEffect } from 'react'
import { ImageBackground } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import { HrefLink } from '@/components/touch/HrefLink'
import { isIOS } from '@/core/device/isIOS'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import ground from '@/resource/network/card/verifyGround.png'

interface Props {
  /** How many colleagues the member cannot see yet. */
  judge_work_show_cnt?: number
  /** Where the job is verified. */
  judge_work_url?: string
  /** Without it nothing is recorded. */
  event_name?: string
  /**
   * Spread last into each record, so its fields win over the fixed ones: a show_type of 'own' here
   * replaces 'identify'.
   */
  ping_params?: object
}

/**
 * The const assertions keep values such as 'row' and '600' as literal types; widened to string
 * they would no longer fit the style types.
 */
const { Main, Info, InfoText, InfoNum, ArrowView, ArrowText, Arrow } = makeParts((tokens, isDark) => {
  const font = { fontFamily: 'PingFang SC' }
  const info = { ...font, fontSize: 14, lineHeight: 20, fontWeight: isIOS() ? '600' : 'bold' } as const
  const blue = isDark ? tokens['common-blue'] : '#1963ff'
  const line = { flexDirection: 'row', alignItems: 'center' } as const
  return {
    Main: part(ImageBackground, {
      ...line,
      justifyContent: 'space-between',
      height: 40,
      marginTop: 8,
      paddingLeft: 12,
      paddingRight: 8,
      borderRadius: 8,
      overflow: 'hidden',
    }),
    Info: view(line),
    InfoText: text({ ...info, color: tokens['common-primary'] }),
    InfoNum: text({ ...info, color: isDark ? '#ff8a3d' : '#ff6c0c' }),
    ArrowView: view(line),
    ArrowText: text({ ...font, marginRight: 4, fontSize: 12, lineHeight: 16, color: blue }),
    Arrow: image({ width: 12, height: 12, tintColor: blue }),
  }
})

/** Tells how many new colleagues a member sees once their job is verified, and leads there. */
export function VerifyNewColleaguesRow({ judge_work_show_cnt = 0, judge_work_url, event_name, ping_params }: Props) {
  // Wrapped as an effect event so that the effect below can call it with the current ping_params
  // without depending on them. A new ping_params object on a later render therefore does not
  // record another showing.
  const record = useEffectEvent((action: string, fields?: object) => {
    if (event_name) ping(event_name, { action, show_type: 'identify', ...fields, ...ping_params })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: another event is recorded anew
  useEffect(() => record('show'), [event_name])
  // Built on the same function as the showing, so a tap is also silent without an event name, and
  // ping_params can override click_type too.
  const press = useTapOnce(() => record('click', { click_type: 'identify' }))
  // The row is not hidden for a count of zero: without judge_work_show_cnt it reads 0个.
  return (
    <HrefLink href={judge_work_url} onPress={press}>
      <Main source={ground}>
        <Info>
          <InfoText>认证后可查看 </InfoText>
          <InfoNum>{`${judge_work_show_cnt}个`}</InfoNum>
          <InfoText> 新同事</InfoText>
        </Info>
        <ArrowView>
          <ArrowText>去认证</ArrowText>
          <Arrow source={iconPictures.right} />
        </ArrowView>
      </Main>
    </HrefLink>
  )
}
